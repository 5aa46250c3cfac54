using System.Numerics;
using Pelvane.Gloamvale;
using PvCommon.UI.Controls;
using Quarn;

namespace InGame;

/// <summary>Gives the minimap its place, and enlarges it with a legend while the player asks for it.</summary>
public sealed class DungeonMiniMapView : CommonView
{
    private const float Top = 168;
    private const float Left = 20;
    private const float LargeScale = 1.5f;
    private const float InfoHeight = 148;
    private const string Atlas = "Images/Minimap/minimap";

    private static readonly (string Icon, Func<string> Term)[] Legend =
    [
        ("player", () => TermDefinition.DungeonPage.MiniMap_Player),
        ("enemy", () => TermDefinition.DungeonPage.MiniMap_Enemy),
        ("item", () => TermDefinition.DungeonPage.MiniMap_Item),
        ("trap", () => TermDefinition.DungeonPage.MiniMap_Trap),
        ("stairs", () => TermDefinition.DungeonPage.MiniMap_Stairs),
        ("water00", () => TermDefinition.DungeonPage.MiniMap_Water),
    ];

    private readonly Text _dungeonName = new() { FontSize = 32, IsBold = true, Wraps = false };
    private readonly Text _dungeonFloor = new() { FontSize = 32, IsBold = true, Color = Palette.Gold, Alignment = Alignment.UpperRight };
    private QuarnObject _info = null!;
    private QuarnObject? _minimapLayer;

    /// <summary>Takes over the map of the floor that was entered.</summary>
    public void UpdateLayout()
    {
        _minimapLayer = LayerManager.GetLayer(LayerManager.Minimap);
        var place = _minimapLayer.RectTransform;
        (place.AnchorMin, place.AnchorMax) = (new Vector2(0, 1), new Vector2(0, 1));
        place.AnchoredPosition = new Vector2(Left, -Top);
    }

    public void ShowMinimapInfo(string dungeonName, int floorNumber, int floorCount)
    {
        _info.ActiveSelf = true;
        Scale(LargeScale);
        _dungeonName.Content = dungeonName;
        _dungeonFloor.Content = $"{floorNumber}F <size=20>/ {floorCount}F</size>";
    }

    public void HideMinimapInfo()
    {
        _info.ActiveSelf = false;
        Scale(1);
    }

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        _info = Object.AddChild("Info", RectTransform.Row(0, InfoHeight), new Image { Color = Palette.Ink.WithAlpha(0.92f) }).Object;
        _info.ActiveSelf = false;
        var title = new QuarnObject("Title", RectTransform.Row(20, 44, 24), _info);
        title.AddChild("Name", RectTransform.Fill(new Edges(0, 160, 0, 0)), _dungeonName);
        title.AddChild("Floor", RectTransform.Fill(), _dungeonFloor);

        var legend = _info.AddChild("Legend", RectTransform.Row(80, 48, 24), new HorizontalLayoutGroup { Spacing = 8 }).Object;
        var sprites = AssetBundleAssetLoader.LoadAll<Sprite>(Atlas).ToDictionary(sprite => sprite.Name);
        foreach (var (icon, term) in Legend)
        {
            var entry = legend.AddChild("Entry", new RectTransform(), new LayoutElement { Width = new LayoutSize(0, 0, 1) }).Object;
            entry.AddChild("Icon", RectTransform.At(Alignment.MiddleLeft, 16, 16), new Image { Sprite = sprites[$"minimap-{icon}"] });
            entry.AddChild("Label", RectTransform.Fill(new Edges(22, 0, 0, 0)), new Text
            {
                Content = term(),
                FontSize = 22,
                Color = Palette.Muted,
                Alignment = Alignment.MiddleLeft,
            });
        }
    }

    private void Scale(float scale) => _minimapLayer?.Transform.LocalScale = new Vector3(scale, scale, 1);
}
