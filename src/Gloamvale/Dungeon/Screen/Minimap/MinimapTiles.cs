using System.Numerics;

namespace InGame;

/// <summary>Draws all cells that the player knows in one go.</summary>
public sealed class MinimapTiles(MapModel map, IReadOnlyDictionary<string, Sprite> sprites) : Graphic
{
    private readonly bool[,] _isShown = new bool[map.Rows, map.Cols];
    private readonly string[] _floorNames = [.. Enumerable.Range(0, 4).Select(static no => $"minimap-floor{no:D2}")];
    private readonly string[] _waterNames = [.. Enumerable.Range(0, 11).Select(no => $"minimap-{map.WaterKind}{no:D2}")];

    /// <summary>The box around the middles of the cells that are shown.</summary>
    public Rect? Bounds { get; private set; }

    public void Show(Loc loc)
    {
        if (map.IsWallCell(loc) || _isShown[loc.Row, loc.Col])
        {
            return;
        }

        _isShown[loc.Row, loc.Col] = true;
        var centre = MiniMapView.ToMinimapPosition(loc);
        Bounds = Bounds?.Including(centre) ?? Rect.FromCorners(centre, centre);
        MarkMeshChanged();
    }

    public void HideAll()
    {
        Array.Clear(_isShown);
        Bounds = null;
        MarkMeshChanged();
    }

    protected override void Build(GraphicMesh mesh, float scale)
    {
        for (var row = 0; row < map.Rows; row++)
        {
            for (var col = 0; col < map.Cols; col++)
            {
                if (_isShown[row, col])
                {
                    AddTile(mesh, new Loc(row, col));
                }
            }
        }
    }

    private void AddTile(GraphicMesh mesh, Loc loc)
    {
        Span<int> walls = stackalloc int[9];
        MapChipUtils.FindNeighbors(map, loc, MapCell.Wall, walls);
        var cell = map.GetMapChar(loc);
        var tile = MapChipUtils.GetMiniMapFloorChipNo(walls, cell) ?? default;
        var sprite = sprites[(cell == MapCell.Water ? _waterNames : _floorNames)[tile.No]];

        var centre = MiniMapView.ToMinimapPosition(loc);
        var up = Vector2.Transform(new Vector2(0, MiniMapView.MinimapCellSize / 2), Matrix3x2.CreateRotation(tile.Rot * MathF.PI / 180));
        var right = new Vector2(up.Y, -up.X);
        var uv = sprite.Uv;
        ReadOnlySpan<Vertex> corners =
        [
            new(centre - right + up, new Vector2(uv.X, uv.Y), Color),
            new(centre + right + up, new Vector2(uv.Right, uv.Y), Color),
            new(centre + right - up, new Vector2(uv.Right, uv.Top), Color),
            new(centre - right - up, new Vector2(uv.X, uv.Top), Color),
        ];
        mesh.AddTriangles(corners, [0, 1, 2, 0, 2, 3], sprite.Texture);
    }
}
