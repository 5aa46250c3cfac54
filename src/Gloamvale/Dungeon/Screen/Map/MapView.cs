using System.ComponentModel;
using System.Numerics;

namespace InGame;

/// <summary>The picture of one floor, with its light and its minimap.</summary>
public sealed class MapView : IDisposable
{
    private const int Surroundings = 7;

    private readonly MapModel _map;
    private readonly Transform _layer;
    private readonly MapMeshBuilder _meshBuilder;
    private readonly StairsView _stairsView;
    private readonly MapSpotlight _spotlight;

    public MapView(MapModel map)
    {
        _map = map;
        MiniMap = new MiniMapView(map);
        var layer = LayerManager.GetLayer(LayerManager.Map);
        _layer = layer.Transform;
        _meshBuilder = new MapMeshBuilder(layer.GetComponent<QuadMeshRenderer>()!);
        var sprites = LoadMapChipSet(map.MapChipId);
        ShowTiles(sprites);
        _stairsView = CreateStairs(sprites);
        _spotlight = new MapSpotlight(map.Rows, map.Cols);
        map.PropertyChanged += OnMapChanged;
        FollowStairs();
    }

    public MiniMapView MiniMap { get; }

    /// <summary>Whether the torches of a tile set burn.</summary>
    public static bool IsTorchMap(int mapChipId) =>
        (DungeonMapChipType)mapChipId is DungeonMapChipType.Normal or DungeonMapChipType.Temple;

    /// <summary>Lights what a character sees from a cell.</summary>
    public void UpdateSpotlight(Loc loc, bool isBlindness, bool isBright)
    {
        if (isBlindness)
        {
            _spotlight.Blind(loc);
        }
        else if (isBright)
        {
            _spotlight.Bright();
        }
        else if (_map.FindRoom(loc) is { } room)
        {
            _spotlight.ActivateRoomSpotlight(room);
        }
        else
        {
            _spotlight.ActivatePassageSpotlight(loc);
        }
    }

    public void UpdatePassageSpotlightPosition(Vector3 position) => _spotlight.UpdatePassageSpotlightPosition(position);

    public void RecalcPassageSpotlightScale() => _spotlight.RecalcPassageSpotlightScale();

    public void Dispose()
    {
        _map.PropertyChanged -= OnMapChanged;
        MiniMap.Dispose();
        _stairsView.Dispose();
        _meshBuilder.Clear();
    }

    private static Sprite[] LoadMapChipSet(int mapChipId)
    {
        var path = BundlePath.GetMapChipSet(mapChipId);
        return AssetBundleAssetLoader.LoadAll<Sprite>(
            AssetBundleAssetLoader.IsContains(path) ? path : BundlePath.GetMapChipSet((int)DungeonMapChipType.Normal));
    }

    private void ShowTiles(Sprite[] sprites)
    {
        var plan = new MapChipPlan(_map);
        var chips = new List<MapMeshBuilder.MapChipInfo>();
        foreach (var loc in plan.Locs)
        {
            if (plan[loc] == MapChipNo.TorchWall && IsTorchMap(_map.MapChipId))
            {
                Place(BundlePath.GetTorchAnimationClip(_map.MapChipId), loc);
            }
            else
            {
                chips.Add(new(loc, sprites[plan[loc]]));
            }
        }

        chips.AddRange(FindSurroundings().Select(loc => new MapMeshBuilder.MapChipInfo(loc, sprites[plan[Loc.Zero]])));
        chips.AddRange(MapDressing.Plan(_map).Select(piece => new MapMeshBuilder.MapChipInfo(piece.Loc, sprites[piece.Chip])));
        _meshBuilder.Rebuild(chips);
    }

    /// <summary>The rock goes on around the map, as far as the camera sees.</summary>
    private IEnumerable<Loc> FindSurroundings() =>
        from row in Enumerable.Range(-Surroundings, _map.Rows + 2 * Surroundings)
        from col in Enumerable.Range(-Surroundings, _map.Cols + 2 * Surroundings)
        where row < 0 || row >= _map.Rows || col < 0 || col >= _map.Cols
        select new Loc(row, col);

    private StairsView CreateStairs(Sprite[] sprites)
    {
        var stairs = Place(BundlePath.GetMapChipPrefab(), _map.StairsLoc);
        stairs.GetComponent<SpriteRenderer>()!.Sprite = sprites[_map.FloorType switch
        {
            FloorType.Bottom => MapChipNo.MagicSquare,
            FloorType.BeforeBoss => MapChipNo.SuspiciousDownstairs,
            _ => MapChipNo.Downstairs,
        }];
        var floor = Place(BundlePath.GetMapChipPrefab(), _map.StairsLoc);
        floor.GetComponent<SpriteRenderer>()!.Sprite = sprites[MapChipNo.PlainFloor];
        foreach (var chip in MapDressing.FindShadows(_map, _map.StairsLoc))
        {
            var shadow = Place(BundlePath.GetMapChipPrefab(), _map.StairsLoc).GetComponent<SpriteRenderer>()!;
            shadow.Sprite = sprites[chip];
            shadow.SortingOrder++;
        }

        var crystal = _map.FloorType == FloorType.Bottom ? FieldStairsFactory.Create(_map.StairsLoc) : null;
        return new StairsView(stairs, floor, crystal);
    }

    private QuarnObject Place(string prefabPath, Loc loc)
    {
        var chip = QuarnUtils.Create(prefabPath, _layer);
        chip.Transform.Position = loc.ToPosition();
        return chip;
    }

    private void OnMapChanged(object? sender, PropertyChangedEventArgs e)
    {
        if (e == MapModel.StairsVisibleProperty)
        {
            FollowStairs();
        }
    }

    private void FollowStairs()
    {
        _stairsView.SetVisibleState(_map.StairsVisible);
        if (_map.StairsVisible == MapModel.StairsVisibleState.IsHidden)
        {
            MiniMap.HideStairs();
        }
        else if (_map.StairsVisible == MapModel.StairsVisibleState.IsShowing)
        {
            MiniMap.ShowStairs();
        }
    }
}
