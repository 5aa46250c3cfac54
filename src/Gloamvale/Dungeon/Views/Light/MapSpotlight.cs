/*
 * Keeps three renderers on the light layer: a mask with a circle, a mask with a rectangle, and a
 * plain sheet for a blind player. Activate shows one of them or none, and the public methods
 * choose which. The circle and the sheet follow the player, while the room mask stays over the
 * whole floor and only its lit area changes.
 */
using System.Numerics;
using Quarn;

namespace InGame;

/// <summary>The darkness of a floor, and the light in which the player stands: a whole room, or a circle in a passage.</summary>
public sealed class MapSpotlight
{
    /// <summary>
    /// The four lengths are in map tiles and are divided by a mask's height before use, since the
    /// masks take them as fractions.
    /// </summary>
    private const float PassageRadius = 1.5f;
    private const float PassageBlur = 1.4f;
    private const float RoomBlur = 0.9f;
    private const float RoomCorner = 0.5f;

    private static readonly Color Darkness = Color.FromRgb(0x0C0A1C).WithAlpha(0.86f);

    private readonly CircleLightMask _passageMask;
    private readonly RectangleLightMask _roomMask;
    private readonly ShapeRenderer _blindSheet;
    private readonly Renderer[] _all;
    private readonly int _rows;
    private readonly int _cols;

    public MapSpotlight(int rows, int cols)
    {
        (_rows, _cols) = (rows, cols);
        var size = Config.ActualMapChipSize;
        _passageMask = Create("Passage", new CircleLightMask { Color = Darkness });
        RecalcPassageSpotlightScale();

        _roomMask = Create("Room", new RectangleLightMask
        {
            Color = Darkness,
            Size = new Vector2(cols, rows) * size,
            AspectRatio = (float)cols / rows,
            Blur = RoomBlur / rows,
            CornerRadius = RoomCorner / rows,
        });
        // The middle of the floor, with the first tile centred on the origin and rows running
        // downwards: 5 columns and 3 rows give 2 tiles right and 1 down.
        _roomMask.Transform.LocalPosition = new Vector3(cols - 1, 1 - rows, 0) * size / 2;

        var (right, top) = (Config.ViewCols * size, Config.ViewRows * size);
        _blindSheet = Create("Blind", new ShapeRenderer
        {
            Color = Color.Black.WithAlpha(Config.SpotlightAlpha),
            Points = [new(-right, -top), new(-right, top), new(right, top), new(right, -top)],
        });
        // Must be filled before Activate runs. A renderer missing from this list would not be
        // switched off with the others.
        _all = [_passageMask, _roomMask, _blindSheet];
        Activate(null);
    }

    public void ActivatePassageSpotlight(Loc loc)
    {
        Activate(_passageMask);
        UpdatePassageSpotlightPosition(loc.ToPosition());
    }

    /// <summary>Lights a room with the walls around it.</summary>
    public void ActivateRoomSpotlight(Room room)
    {
        Activate(_roomMask);
        // The area is in fractions of the mask, with y from the bottom, and one tile of wall is
        // added on each side. On 20 columns and 10 rows, a room with Col 4, Width 6, EndRow 5 and
        // Height 3 gives x 0.15, y 0.3, width 0.4 and height 0.5.
        _roomMask.Area = new Rect(
            (room.Col - 1f) / _cols, 1 - ((room.EndRow + 2f) / _rows), (room.Width + 2f) / _cols, (room.Height + 2f) / _rows);
    }

    public void Blind(Loc loc)
    {
        Activate(_blindSheet);
        UpdatePassageSpotlightPosition(loc.ToPosition());
    }

    /// <summary>Lights the whole floor.</summary>
    public void Bright() => Activate(null);

    /// <summary>Moves the circle, and what a blind player sees, with the player's sprite.</summary>
    public void UpdatePassageSpotlightPosition(Vector3 position)
    {
        // Drops the sprite's depth. Both are moved whichever is shown.
        var place = Utils.SubstituteZ(position, 0);
        _passageMask.Transform.LocalPosition = place;
        _blindSheet.Transform.LocalPosition = place;
    }

    /// <summary>Covers all that the main camera shows, even when the player isn't in its middle.</summary>
    public void RecalcPassageSpotlightScale()
    {
        // The orthographic size is half the visible height, so this is twice that height: a size
        // of 5 shows 10 and gives 20. Dividing by it below keeps the circle equally large in tiles
        // when the camera's size changes.
        var height = 4 * (Camera.Main?.OrthographicSize ?? Config.ViewHeight / 2);
        _passageMask.AspectRatio = Config.CanvasSize.X / Config.CanvasSize.Y;
        _passageMask.Size = new Vector2(_passageMask.AspectRatio, 1) * height;
        _passageMask.Radius = PassageRadius * Config.ActualMapChipSize / height;
        _passageMask.Blur = PassageBlur * Config.ActualMapChipSize / height;
    }

    private static T Create<T>(string name, T renderer)
        where T : Renderer
    {
        renderer.SortingLayerName = SceneTemplates.LightLayer;
        return new QuarnObject(name, parent: LayerManager.GetLayer(LayerManager.Spotlight)).AddComponent(renderer);
    }

    /// <summary>
    /// Null equals none of the renderers, so all are switched off and no darkness is left.
    /// </summary>
    private void Activate(Renderer? mask)
    {
        foreach (var other in _all)
            other.Object.ActiveSelf = other == mask;
    }
}
