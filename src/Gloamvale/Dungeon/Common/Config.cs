using System.Numerics;

namespace InGame;

/// <summary>The measures and speeds that the whole dungeon scene shares.</summary>
public static class Config
{
    public const float WalkingDurationDefault = 0.22f;
    public const float DashDurationDefault = 0.05f;
    public const float ItemThrowSpeed = 1125;
    public const float ItemThrowDiagonalSpeed = 1350;
    public const float MoveSpeed = 1125;
    public const float DiagonalMoveSpeed = 1350;
    public const float SpotlightAlpha = 0.4f;
    public const int ViewCols = 8;

    /// <summary>The edge of a tile in its picture, in pixels.</summary>
    public const int MapChipPngSize = 40;

    private const float SteppingDuration = 0.11f;
    private const float ReferenceHeight = 1280;

    /// <summary>Whether the dungeon plays its animations faster, as the player's options say.</summary>
    public static bool FastMode { get; set; } = true;

    /// <summary>Seconds of a step in the move that is being played; enemies keep pace with it.</summary>
    public static float WalkingDuration { get; set; } = WalkingDurationDefault;

    public static int DamageMinCoefficient { get; set; } = 100;

    public static int DamageMaxCoefficient { get; set; } = 100;

    /// <summary>The visible height in units of the world.</summary>
    public static float KinemoraCameraSize { get; private set; }

    public static float ViewWidth { get; private set; }

    public static float ViewHeight => KinemoraCameraSize;

    public static int ViewRows { get; private set; }

    /// <summary>The edge of a cell in units of the world.</summary>
    public static float ActualMapChipSize { get; private set; }

    /// <summary>The scale of sprite animations, which are drawn at one pixel per unit.</summary>
    public static float KinemoraScale => ActualMapChipSize / MapChipPngSize;

    public static Vector2 CanvasSize { get; private set; }

    public static float CameraOffsetYForAdBanner { get; set; }

    /// <summary>Derives the scene's measures. Until it has run, every cell lies at the origin.</summary>
    /// <param name="viewportHeight">The camera's part of the screen's height, up to 1.</param>
    /// <param name="canvasSize">The size that pages are laid out for.</param>
    public static void ViewSetting(float viewportHeight, Vector2 canvasSize)
    {
        KinemoraCameraSize = viewportHeight * ReferenceHeight;
        CanvasSize = canvasSize;
        ViewWidth = KinemoraCameraSize * canvasSize.X / canvasSize.Y;
        ActualMapChipSize = ViewWidth / ViewCols;
        ViewRows = (int)MathF.Ceiling(ViewHeight / ActualMapChipSize);
    }

    /// <summary>How much faster the run's clock goes while characters act, besides walking. Single movements know nothing of it.</summary>
    public static float GetSpeedRate() => FastMode ? 1.25f : 1;

    public static float GetWalkingDuration(WalkingMode mode) => mode switch
    {
        WalkingMode.Stepping => SteppingDuration,
        WalkingMode.Dash => DashDurationDefault,
        _ => WalkingDurationDefault + DebugConfig.WalkSpeedCorrection * 0.01f,
    };

    public static float GetItemThrowSpeed(bool isDiagonal) => isDiagonal ? ItemThrowDiagonalSpeed : ItemThrowSpeed;

    /// <summary>How far above its cell's middle a character stands.</summary>
    /// <param name="enemyImageId">Whose sprite it is; all stand alike.</param>
    public static Vector3 GetCharacterStandPositionOffset(int? enemyImageId = null) => new(0, ActualMapChipSize * 0.25f, 0);
}
