using Quarn;

namespace InGame;

/// <summary>Lets one darkness take over from another.</summary>
internal sealed class LightFader(params (LightMask Mask, Color Darkness)[] masks) : QuarnBehaviour
{
    private const float Duration = 0.12f;

    private LightMask? _current;
    private LightMask? _former;
    private float _elapsed;

    /// <summary>What is dark from now on; without a mask, nothing.</summary>
    public void Show(LightMask? mask)
    {
        if (mask == _current)
        {
            return;
        }

        (_former, _current) = (_current, mask);
        _elapsed = _former is null || mask is null ? 2 * Duration : 0;
        Apply();
    }

    protected override void Awake() => Apply();

    protected override void Update()
    {
        if (_elapsed >= 2 * Duration)
        {
            return;
        }

        _elapsed += Time.DeltaTime;
        Apply();
    }

    // The new darkness comes before the old one goes: what lies dark in both never lights up.
    private void Apply()
    {
        foreach (var (mask, darkness) in masks)
        {
            var share = mask == _current ? _elapsed / Duration : mask == _former ? 2 - _elapsed / Duration : 0;
            mask.Color = darkness.WithAlpha(darkness.A * Math.Clamp(share, 0, 1));
            mask.Object.ActiveSelf = share > 0 || mask == _current;
        }
    }
}
