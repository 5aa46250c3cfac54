using System.Numerics;

namespace InGame;

/// <summary>The darkness of a floor, and the light in which the player stands: a whole room, or a circle in a passage.</summary>
public sealed class MapSpotlight
{
    // In cells.
    private const float PassageRadius = 1.5f;
    private const float PassageBlur = 1.6f;
    private const float RoomBlur = 1;
    private const float RoomCorner = 0.5f;

    private static readonly Color Darkness = Color.FromRgb(0x0C0A1C).WithAlpha(0.86f);
    private static readonly Color Blindness = Color.Black.WithAlpha(Config.SpotlightAlpha);

    private readonly CircleLightMask _passageMask;
    private readonly RectangleLightMask _roomMask;
    private readonly RectangleLightMask _blindMask;
    private readonly LightFader _fader;
    private readonly LightFader _blindFader;
    private readonly int _rows;
    private readonly int _cols;

    public MapSpotlight(int rows, int cols)
    {
        (_rows, _cols) = (rows, cols);
        var layer = LayerManager.GetLayer(LayerManager.Spotlight);
        var cell = Config.ActualMapChipSize;
        _passageMask = Add("Passage", new CircleLightMask());
        RecalcPassageSpotlightScale();

        _roomMask = Add("Room", new RectangleLightMask
        {
            Size = new Vector2(cols, rows) * cell,
            AspectRatio = (float)cols / rows,
            Blur = RoomBlur / rows,
            CornerRadius = RoomCorner / rows,

            // Near the map's edge the camera sees the rock around it.
            Overhang = (float)Config.ViewRows / rows,
        });
        _roomMask.Transform.LocalPosition = new Vector3(cols - 1, 1 - rows, 0) * cell / 2;

        _blindMask = Add("Blind", new RectangleLightMask { Size = new Vector2(Config.ViewCols, Config.ViewRows) * 2 * cell });
        _fader = layer.AddComponent(new LightFader((_passageMask, Darkness), (_roomMask, Darkness)));
        _blindFader = layer.AddComponent(new LightFader((_blindMask, Blindness)));

        T Add<T>(string name, T mask)
            where T : LightMask
        {
            mask.SortingLayerName = SceneTemplates.LightLayer;
            return new QuarnObject(name, parent: layer).AddComponent(mask);
        }
    }

    public void ActivatePassageSpotlight(Loc loc)
    {
        Show(_passageMask);
        UpdatePassageSpotlightPosition(loc.ToPosition());
    }

    /// <summary>Lights a room with the walls around it.</summary>
    public void ActivateRoomSpotlight(Room room)
    {
        Show(_roomMask);
        _roomMask.Area = new Rect(
            (room.Col - 1f) / _cols, 1 - (room.EndRow + 2f) / _rows, (room.Width + 2f) / _cols, (room.Height + 2f) / _rows);
    }

    /// <summary>Leaves the player less than in a passage, wherever he stands.</summary>
    public void Blind(Loc loc)
    {
        Show(_passageMask, _blindMask);
        UpdatePassageSpotlightPosition(loc.ToPosition());
    }

    /// <summary>Lights the whole floor.</summary>
    public void Bright() => DeactivateAll();

    public void DeactivateAll() => Show(null);

    /// <summary>Moves the circle, and what a blind player sees, with the player's sprite.</summary>
    public void UpdatePassageSpotlightPosition(Vector3 position)
    {
        var place = Utils.SubstituteZ(position, 0);
        _passageMask.Transform.LocalPosition = place;
        _blindMask.Transform.LocalPosition = place;
    }

    /// <summary>Covers all that the main camera shows, even when the player isn't in its middle.</summary>
    public void RecalcPassageSpotlightScale()
    {
        var height = 4 * (Camera.Main?.OrthographicSize ?? Config.ViewHeight / 2);
        _passageMask.AspectRatio = Config.CanvasSize.X / Config.CanvasSize.Y;
        _passageMask.Size = new Vector2(_passageMask.AspectRatio, 1) * height;
        _passageMask.Radius = PassageRadius * Config.ActualMapChipSize / height;
        _passageMask.Blur = PassageBlur * Config.ActualMapChipSize / height;
    }

    private void Show(LightMask? darkness, LightMask? blindness = null)
    {
        _fader.Show(darkness);
        _blindFader.Show(blindness);
    }
}
