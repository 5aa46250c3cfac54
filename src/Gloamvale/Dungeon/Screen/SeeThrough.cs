using Pelvane.Gloamvale.Common.Tutorial;

namespace InGame;

/// <summary>Lets what the player sees on the floor show through whatever lies over it, until the pointer comes near.</summary>
public sealed class SeeThrough : QuarnBehaviour
{
    private const float OpacityPerSecond = 5;

    // In units of the page.
    private const float Nearness = 50;

    private readonly CanvasGroup _group = new() { Alpha = 0 };
    private MainSystem? _run;

    /// <summary>What is left of it while it gives way.</summary>
    public float FadedOpacity { get; init; } = 0.2f;

    /// <summary>What it keeps, whatever lies under it; null while it gives way.</summary>
    public float? Opacity { get; set; }

    /// <summary>Lets it fade in anew, such as in another place.</summary>
    public void Appear() => _group.Alpha = 0;

    protected override void Awake() => Object.AddComponent(_group);

    protected override void Start() => _run = Object.GetComponentInParent<MainSystem>();

    protected override void Update()
    {
        var step = OpacityPerSecond * Time.DeltaTime;
        _group.Alpha += Math.Clamp(FindOpacity() - _group.Alpha, -step, step);
    }

    private float FindOpacity()
    {
        if (Opacity is { } kept)
        {
            return kept;
        }

        var place = Object.RectTransform.WorldBounds;
        var isWanted = IsPointerNear(place) || Object.GetComponentInChildren<TutorialNavigationView>() is not null;
        return isWanted || _run?.SeesAnythingIn(place) != true ? 1 : FadedOpacity;
    }

    private bool IsPointerNear(Rect place)
    {
        var area = new Rect(place.X - Nearness, place.Y - Nearness, place.Width + 2 * Nearness, place.Height + 2 * Nearness);
        return !Object.World.Events.IsMouseResting && Input.Pointers.Any(pointer => area.Contains(Canvas.FromWindow(pointer.Position)));
    }
}
