using System.Collections;

namespace InGame;

/// <summary>Red light that flares up at the edges of the screen.</summary>
public sealed class AlermEffect : QuarnBehaviour
{
    private const int Flares = 3;
    private const float FlareSeconds = 0.45f;
    private const float EdgeHeight = 320;

    private readonly CanvasGroup _canvasGroup = new() { Alpha = 0, BlocksPointer = false };

    /// <summary>Ends with the last flare.</summary>
    public IEnumerator Play()
    {
        for (var elapsed = 0f; elapsed < Flares * FlareSeconds; elapsed += Time.DeltaTime)
        {
            _canvasGroup.Alpha = MathF.Abs(MathF.Sin(elapsed / FlareSeconds * MathF.PI));
            yield return null;
        }

        _canvasGroup.Alpha = 0;
    }

    protected override void Awake()
    {
        Object.AddComponent(_canvasGroup);
        AddEdge(top: true);
        AddEdge(top: false);
    }

    private void AddEdge(bool top)
    {
        var place = RectTransform.Row(0, EdgeHeight);
        if (!top)
        {
            (place.AnchorMin, place.AnchorMax, place.Pivot) = (new(0, 0), new(1, 0), new(0.5f, 0));
        }

        var (first, second) = top ? (Color.White, Color.White.WithAlpha(0)) : (Color.White.WithAlpha(0), Color.White);
        Object.AddChild("Edge", place, new Image { Color = Palette.Red.WithAlpha(0.8f), Gradient = new Gradient(first, second) });
    }
}
