using System.Numerics;
using PvCommon.UI.Controls;

namespace InGame;

/// <summary>Gives the minimap its place, and enlarges it with a legend while the player asks for it.</summary>
public sealed class DungeonMiniMapView : CommonView
{
    /// <summary>How much of the page's width lies beside the small map.</summary>
    public const float Left = 440;

    /// <summary>How far the small map reaches down from the page's upper edge.</summary>
    public const float Depth = 164;

    private const float LayerTop = 160;
    private const float LargeScale = 1.5f;
    private const float InfoHeight = 166;
    private const int LegendColumns = 3;
    private const int LegendPlaces = 6;
    private const string Atlas = "Images/Minimap/minimap";

    // From the page's edges: beside the status, and when enlarged between the legend and the pad.
    private static readonly Edges SmallMargin = new(Left, 8, 8, 1116);
    private static readonly Edges LargeMargin = new(8, 8, InfoHeight + 8, 432);

    // All kinds of water share the last place: a floor has one of them.
    private static readonly (string Icon, Func<string> Term)[] Legend =
    [
        ("player", () => TermDefinition.DungeonPage.MiniMap_Player),
        ("enemy", () => TermDefinition.DungeonPage.MiniMap_Enemy),
        ("item", () => TermDefinition.DungeonPage.MiniMap_Item),
        ("trap", () => TermDefinition.DungeonPage.MiniMap_Trap),
        ("stairs", () => TermDefinition.DungeonPage.MiniMap_Stairs),
        ("water00", () => TermDefinition.DungeonPage.MiniMap_Water),
        ("pinkwater00", () => TermDefinition.DungeonPage.MiniMap_Water),
        ("lava00", () => TermDefinition.DungeonPage.MiniMap_Lava),
    ];

    private readonly Text _dungeonName = new() { FontSize = 32, IsBold = true, Wraps = false };
    private readonly Text _dungeonFloor = new() { FontSize = 32, IsBold = true, Color = Palette.Gold, Alignment = Alignment.UpperRight };
    private readonly MinimapFrame _frame = new();
    private readonly List<QuarnObject> _legend = [];
    private readonly SeeThrough _floorBehind = new() { FadedOpacity = 0.45f };
    private QuarnObject _info = null!;
    private QuarnObject? _minimapLayer;

    /// <summary>Where the layer of each floor's map belongs.</summary>
    public Transform LayerRoot => _frame.Content;

    /// <summary>Takes over the map of the floor that was entered.</summary>
    public void UpdateLayout()
    {
        _minimapLayer = LayerManager.GetLayer(LayerManager.Minimap);
        var place = _minimapLayer.RectTransform;
        (place.AnchorMin, place.AnchorMax) = (new Vector2(0, 1), new Vector2(0, 1));
        place.AnchoredPosition = new Vector2(0, -LayerTop);
        _frame.Show(_minimapLayer);
    }

    public void ShowMinimapInfo(string dungeonName, int floorNumber, int floorCount, string waterKind)
    {
        _info.ActiveSelf = true;
        for (var i = LegendPlaces - 1; i < Legend.Length; i++)
        {
            _legend[i].ActiveSelf = Legend[i].Icon == $"{waterKind}00";
        }

        Scale(LargeScale);
        _frame.Place(LargeMargin, showsAll: true);
        _floorBehind.Opacity = 1;
        _dungeonName.Content = dungeonName;
        _dungeonFloor.Content = $"{floorNumber}F <size=20>/ {floorCount}F</size>";
    }

    public void HideMinimapInfo()
    {
        _info.ActiveSelf = false;
        Scale(1);
        _frame.Place(SmallMargin, showsAll: false);
        _floorBehind.Opacity = null;
    }

    protected override void AwakeInternal()
    {
        base.AwakeInternal();
        Object.AddChild("Frame", RectTransform.Fill(SmallMargin), _frame).Object.AddComponent(_floorBehind);
        _info = Object.AddChild("Info", RectTransform.Row(0, InfoHeight), new Image { Color = Palette.Ink }).Object;
        _info.ActiveSelf = false;
        var title = new QuarnObject("Title", RectTransform.Row(16, 44, 24), _info);
        title.AddChild("Name", RectTransform.Fill(new Edges(0, 160, 0, 0)), _dungeonName);
        title.AddChild("Floor", RectTransform.Fill(), _dungeonFloor);

        var sprites = AssetBundleAssetLoader.LoadAll<Sprite>(Atlas).ToDictionary(sprite => sprite.Name);
        foreach (var (i, (icon, term)) in Legend.Index())
        {
            var (row, column) = Math.DivRem(Math.Min(i, LegendPlaces - 1), LegendColumns);
            var entry = new QuarnObject("Entry", RectTransform.At(Alignment.UpperLeft, 220, 40, 24 + column * 228, -(72 + row * 42)), _info);
            entry.AddChild("Icon", RectTransform.At(Alignment.MiddleLeft, 26, 26), new Image { Sprite = sprites[$"minimap-{icon}"] });
            entry.AddChild("Label", RectTransform.Fill(new Edges(36, 0, 0, 0)), new Text
            {
                Content = term(),
                FontSize = 26,
                Wraps = false,
                Color = Palette.Muted,
                Alignment = Alignment.MiddleLeft,
            });
            _legend.Add(entry);
        }
    }

    private void Scale(float scale) => _minimapLayer?.Transform.LocalScale = new Vector3(scale, scale, 1);
}
