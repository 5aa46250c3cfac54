using Quarn;

namespace Gloamvale.Content.Pictures.Sheets;

/// <summary>Where the pictures of things that can be worn lie on their textures: the same for every sword, shield and hat.</summary>
internal static class GearCells
{
    public const int ArrowSlot = 1;
    public const int HeadgearSlot = 2;
    public const int ShieldSlot = 4;
    public const int WeaponSlot = 5;

    /// <summary>One upright picture each, held at its origin.</summary>
    public static readonly KinemoraCell Arrow = new(ArrowSlot, 0, 0, 32, 96, 16, 48);
    public static readonly KinemoraCell Weapon = new(WeaponSlot, 0, 0, 72, 132, 36, 108);

    /// <summary>Eight views each, clockwise from south.</summary>
    public static readonly KinemoraCell[] Headgear = Views(HeadgearSlot, 144, 144, 72, 112);
    public static readonly KinemoraCell[] Shield = Views(ShieldSlot, 96, 96, 48, 48);

    private static KinemoraCell[] Views(int slot, int width, int height, float originX, float originY) =>
        [.. Enumerable.Range(0, 8).Select(i => new KinemoraCell(slot, i % 4 * width, i / 4 * height, width, height, originX, originY))];
}
