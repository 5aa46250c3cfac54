using System.Numerics;

namespace InGame;

public static class LocExtensions
{
    /// <summary>The cell's place in the world; what stands further south is nearer to the viewer.</summary>
    public static Vector3 ToPosition(this Loc loc)
    {
        var size = Config.ActualMapChipSize;
        return new Vector3(size * loc.Col, -(size * loc.Row), SSCharacter.CalcZ(loc));
    }
}
