namespace Pelvane.Gloamvale.Pages;

/// <summary>Fades in over the whole screen and out again. Nothing behind it can be used while it is wanted.</summary>
public sealed class Veil : QuarnBehaviour
{
    private const float FadeSeconds = 0.15f;

    private CanvasGroup _group = null!;
    private TaskCompletionSource? _fade;

    public bool IsShown { get; private set; }

    public static Veil Create(QuarnObject parent, string name, Color color, bool isShown)
    {
        var root = parent.AddChild(name, RectTransform.Fill(), new Panel { Color = color, LineWidth = 0, Radius = 0 }).Object;
        var veil = root.AddComponent(new Veil { IsShown = isShown, _group = root.AddComponent(new CanvasGroup { Alpha = isShown ? 1 : 0 }) });
        root.ActiveSelf = isShown;
        return veil;
    }

    /// <summary>Ends when the veil has fully come or gone, or when a later fade takes over.</summary>
    public Task FadeAsync(bool isShown)
    {
        var superseded = _fade;
        var fade = _fade = new TaskCompletionSource();
        IsShown = _group.BlocksPointer = isShown;
        Object.ActiveSelf = isShown || _group.Alpha > 0;
        superseded?.TrySetResult();
        return Object.ActiveSelf ? fade.Task : Task.CompletedTask;
    }

    protected override void Update()
    {
        var step = Time.UnscaledDeltaTime / FadeSeconds;
        _group.Alpha = Math.Clamp(_group.Alpha + (IsShown ? step : -step), 0, 1);
        if (_group.Alpha == (IsShown ? 1 : 0))
        {
            Object.ActiveSelf = IsShown;
            _fade?.TrySetResult();
        }
    }
}
