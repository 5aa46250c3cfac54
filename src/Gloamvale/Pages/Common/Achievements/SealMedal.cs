using InGame;

namespace Pelvane.Gloamvale.UI;

/// <summary>A round picture of something that a dungeon can be cleared without.</summary>
internal sealed class SealMedal
{
    private const float Size = 60;

    private readonly Panel _slot;
    private readonly Image _picture;

    /// <summary>Adds a medal to a layout.</summary>
    public SealMedal(QuarnObject parent, SealType seal)
    {
        _slot = parent.AddSquare(seal.ToString(), Size, new Panel { Color = Palette.Ink, Radius = Size / 2, LineWidth = 3 });
        _picture = _slot.Object.AddChild("Picture", RectTransform.Fill(new Edges(4)), new Image { PreservesAspect = true, Sprite = LoadSprite(seal) });
    }

    public static IReadOnlyList<SealType> Order { get; } =
    [
        SealType.Weapon, SealType.Shield, SealType.Wand, SealType.Potion, SealType.Magic, SealType.Food, SealType.Crystal, SealType.Continue,
    ];

    public void Set(bool isWon)
    {
        _slot.LineColor = isWon ? Palette.Gold : Palette.Raised;
        _picture.Color = isWon ? Color.White : new Color(0.35f, 0.37f, 0.5f, 0.6f);
    }

    private static Sprite LoadSprite(SealType seal) => seal switch
    {
        SealType.Weapon => ResourceLoader.LoadItemIconSprite(ItemCategoryType.Weapon),
        SealType.Shield => ResourceLoader.LoadItemIconSprite(ItemCategoryType.Shield),
        SealType.Wand => ResourceLoader.LoadItemIconSprite(ItemCategoryType.Wand),
        SealType.Potion => ResourceLoader.LoadItemIconSprite(ItemCategoryType.Potion),
        SealType.Magic => ResourceLoader.LoadItemIconSprite(ItemCategoryType.Magic),
        SealType.Food => ResourceLoader.LoadItemIconSprite(ItemCategoryType.Food),
        SealType.Crystal => ResourceLoader.LoadItemIconSprite(ItemCategoryType.Crystal),
        _ => AssetBundleAssetLoader.Load<Sprite>("Images/UI/icon_hp"),
    };
}
