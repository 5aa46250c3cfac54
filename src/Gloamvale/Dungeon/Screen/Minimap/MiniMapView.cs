using System.Numerics;
using System.Reactive.Disposables;

namespace InGame;

/// <summary>The small map of what the player knows of a floor, with those who are there.</summary>
public sealed class MiniMapView : IDisposable
{
    /// <summary>The distance between two cells.</summary>
    public const float MinimapCellSize = 6;

    /// <summary>What the player's mark is called on the layer.</summary>
    internal const string PlayerIconName = "player";

    private const string Atlas = "Images/Minimap/minimap";
    private const float QuadScale = 1.8f;

    private readonly MapModel _map;
    private readonly QuarnObject _layer;
    private readonly Dictionary<string, Sprite> _sprites;
    private readonly MinimapTiles _tiles;
    private readonly MinimapIcon _stairsIcon;
    private readonly MinimapIcon _playerIcon;
    private readonly List<MinimapIcon> _enemyIcons = [];
    private readonly List<MinimapIcon> _itemIcons = [];
    private readonly List<MinimapIcon> _trapIcons = [];
    private readonly CompositeDisposable _subscriptions;
    private bool _isStairsDiscovered;
    private bool _isStairsHidden;

    public MiniMapView(MapModel map)
    {
        _map = map;
        _layer = LayerManager.GetLayer(LayerManager.Minimap);
        _sprites = AssetBundleAssetLoader.LoadAll<Sprite>(Atlas).ToDictionary(sprite => sprite.Name);
        var size = new Vector2(map.Cols, map.Rows) * MinimapCellSize;
        _tiles = _layer.AddChild(
            "tiles",
            RectTransform.At(Alignment.UpperLeft, size.X, size.Y),
            new MinimapTiles(map, _sprites) { ReceivesPointer = false });
        _stairsIcon = CreateIcon("stairs", map.StairsLoc);
        _playerIcon = CreateIcon(PlayerIconName, Loc.Zero);

        // Only a ring around the mark blinks, so that a glance always finds it.
        var halo = _playerIcon.Object.AddChild("halo", new RectTransform(), CreateMark("halo"));
        halo.SetNativeSize();
        halo.IsBlink = true;
        ShowVisited();
        _subscriptions =
        [
            map.MappingModel.Visited.Subscribe(_tiles.Show),
            map.MappingModel.RoomVisited.Subscribe(id => ShowRoom(map.Rooms[id])),
            map.MappingModel.Cleared.Subscribe(_ => Clear()),
        ];
    }

    public void UpdateIconAll(Loc playerLoc, StatusType playerStatus, IReadOnlyList<IMapEnemy> enemies, IReadOnlyList<IMapMark> items)
    {
        Move(_playerIcon, playerLoc);
        UpdateEnemyIcon(enemies, playerStatus);
        UpdateItemIcon(items);
        _playerIcon.Transform.SetAsLastSibling();
    }

    /// <summary>Shows the enemies that the player sees, and thieves anyway. The blind see none.</summary>
    public void UpdateEnemyIcon(IReadOnlyList<IMapEnemy> enemies, StatusType playerStatus)
    {
        var seesGhosts = (playerStatus & (StatusType.Eyewash | StatusType.RevealEnemy)) != 0;
        var shown = 0;
        for (var i = 0; i < enemies.Count && (playerStatus & StatusType.Blindness) == 0; i++)
        {
            var enemy = enemies[i];
            if ((enemy.IsGhost && !seesGhosts) || !(enemy.Visible || enemy.HasStolenItem))
            {
                continue;
            }

            var icon = TakeIcon(_enemyIcons, shown++, "enemy", enemy.Loc);
            if (icon.IsBlink != enemy.HasStolenItem)
            {
                icon.IsBlink = enemy.HasStolenItem;
            }

            icon.Transform.LocalScale = Vector3.One * (enemy.IsQuad ? QuadScale : 1);
            if (enemy.IsQuad)
            {
                icon.RectTransform.AnchoredPosition += new Vector2(MinimapCellSize, -MinimapCellSize) / 2;
            }
        }

        HideRest(_enemyIcons, shown);
    }

    public void UpdateItemIcon(IReadOnlyList<IMapMark> items) => UpdateIcons(_itemIcons, "item", items);

    public void UpdateTrapIcon(IReadOnlyList<IMapMark> traps) => UpdateIcons(_trapIcons, "trap", traps);

    /// <summary>Marks a trap for as long as the floor lasts.</summary>
    public void AddTrapIcon(Loc loc) => CreateIcon("trap", loc);

    public void Show() => _layer.ActiveSelf = true;

    public void Hide() => _layer.ActiveSelf = false;

    public void ShowStairs()
    {
        _isStairsHidden = false;
        UpdateStairsIcon();
    }

    public void HideStairs()
    {
        _isStairsHidden = true;
        UpdateStairsIcon();
    }

    /// <summary>Forgets who was on the floor; their icons go with the layer.</summary>
    public void Cleanup()
    {
        _enemyIcons.Clear();
        _itemIcons.Clear();
        _trapIcons.Clear();
    }

    public void Dispose() => _subscriptions.Dispose();

    internal static Vector2 ToMinimapPosition(Loc loc) => new Vector2(loc.Col, -loc.Row) * MinimapCellSize;

    private void ShowVisited()
    {
        for (var row = 0; row < _map.Rows; row++)
        {
            for (var col = 0; col < _map.Cols; col++)
            {
                if (new Loc(row, col) is var loc && _map.IsVisited(loc))
                {
                    _tiles.Show(loc);
                }
            }
        }

        _isStairsDiscovered = _map.IsVisited(_map.StairsLoc);
        UpdateStairsIcon();
    }

    private void ShowRoom(Room room)
    {
        for (var row = room.Row; row <= room.EndRow; row++)
        {
            for (var col = room.Col; col <= room.EndCol; col++)
            {
                _tiles.Show(new Loc(row, col));
            }
        }

        _isStairsDiscovered |= room.IsInside(_map.StairsLoc);
        UpdateStairsIcon();
    }

    private void Clear()
    {
        _tiles.HideAll();
        _isStairsDiscovered = false;
        UpdateStairsIcon();
    }

    private void UpdateStairsIcon() => _stairsIcon.Object.ActiveSelf = _isStairsDiscovered && !_isStairsHidden;

    private void UpdateIcons(List<MinimapIcon> icons, string name, IReadOnlyList<IMapMark> marks)
    {
        var shown = 0;
        for (var i = 0; i < marks.Count; i++)
        {
            if (marks[i].Visible)
            {
                TakeIcon(icons, shown++, name, marks[i].Loc);
            }
        }

        HideRest(icons, shown);
    }

    private MinimapIcon TakeIcon(List<MinimapIcon> icons, int index, string name, Loc loc)
    {
        if (index == icons.Count)
        {
            icons.Add(CreateIcon(name, loc));
        }

        icons[index].Object.ActiveSelf = true;
        Move(icons[index], loc);
        return icons[index];
    }

    private static void HideRest(List<MinimapIcon> icons, int shown)
    {
        for (var i = shown; i < icons.Count; i++)
        {
            icons[i].Object.ActiveSelf = false;
        }
    }

    private MinimapIcon CreateIcon(string name, Loc loc)
    {
        var icon = _layer.AddChild(name, new RectTransform(), CreateMark(name));
        if (name is "item" or "trap")
        {
            // Below the monster that stands on it.
            icon.Transform.SiblingIndex = _stairsIcon.Transform.SiblingIndex + 1;
        }

        icon.SetNativeSize();
        Move(icon, loc);
        return icon;
    }

    private MinimapIcon CreateMark(string name) => new() { Sprite = _sprites[$"minimap-{name}"], ReceivesPointer = false };

    private static void Move(MinimapIcon icon, Loc loc) => icon.RectTransform.AnchoredPosition = ToMinimapPosition(loc);
}
