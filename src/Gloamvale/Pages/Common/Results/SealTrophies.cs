using InGame;
using PvCommon.UI.Frames;
using Quarn;

namespace Pelvane.Gloamvale.UI;

/// <summary>A medal for each kind of thing that the player did without.</summary>
internal sealed class SealTrophies
{
    private const float Size = 60;

    private static readonly SealType[] Order =
    [
        SealType.Weapon, SealType.Shield, SealType.Wand, SealType.Potion, SealType.Magic, SealType.Food, SealType.Crystal, SealType.Continue,
    ];

    private readonly QuarnObject _row;
    private readonly List<(Panel Slot, Image Picture)> _trophies = [];

    public SealTrophies(ColumnFrame frame)
    {
        _row = frame.Body.AddChild("Trophies", new RectTransform(), new HorizontalLayoutGroup
        {
            Spacing = 12,
            ChildAlignment = Alignment.MiddleCenter,
            FillsAcross = false,
        }).Object;
        foreach (var seal in Order)
        {
            var slot = _row.AddChild(seal.ToString(), new RectTransform(), new Panel { Color = Palette.Ink, Radius = Size / 2, LineWidth = 3 });
            slot.Object.AddComponent(new LayoutElement { Width = new LayoutSize(Size), Height = new LayoutSize(Size) });
            var picture = slot.Object.AddChild("Picture", RectTransform.Fill(new Edges(4)), new Image { PreservesAspect = true, Sprite = LoadSprite(seal) });
            _trophies.Add((slot, picture));
        }
    }

    /// <summary>Lights the medals that were won; without any knowledge of them there is no row.</summary>
    public void Set(SealType? seals)
    {
        _row.ActiveSelf = seals is not null;
        for (var i = 0; i < Order.Length; i++)
        {
            var isWon = (seals & Order[i]) > 0;
            _trophies[i].Slot.LineColor = isWon ? Palette.Gold : Palette.Raised;
            _trophies[i].Picture.Color = isWon ? Color.White : new Color(0.35f, 0.37f, 0.5f, 0.6f);
        }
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
