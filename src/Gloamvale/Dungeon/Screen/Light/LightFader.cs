namespace InGame;

/// <summary>Lets one darkness take over from another.</summary>
internal sealed class LightFader(params (LightMask Mask, Color Darkness)[] masks) : QuarnBehaviour
{
    private const float Duration = 0.12f;

    /// <summary>How much of each darkness is shown. Changes start from here, so that turning back half-way makes no jump.</summary>
    private readonly float[] _shares = new float[masks.Length];

    private LightMask? _current;

    /// <summary>What is dark from now on; without a mask, nothing.</summary>
    public void Show(LightMask? mask)
    {
        var isFading = _current is not null && mask is not null;
        _current = mask;
        if (!isFading)
        {
            Change(coming: 1, going: 1);
        }
    }

    protected override void Awake() => Change(0, 0);

    protected override void Update()
    {
        // The new darkness comes before the old one goes: what lies dark in both never lights up.
        var step = Time.DeltaTime / Duration;
        Change(step, IsComing() ? 0 : step);
    }

    private bool IsComing()
    {
        for (var i = 0; i < masks.Length; i++)
        {
            if (masks[i].Mask == _current)
            {
                return _shares[i] < 1;
            }
        }

        return false;
    }

    private void Change(float coming, float going)
    {
        for (var i = 0; i < masks.Length; i++)
        {
            var (mask, darkness) = masks[i];
            _shares[i] = Math.Clamp(_shares[i] + (mask == _current ? coming : -going), 0, 1);
            mask.Color = darkness.WithAlpha(darkness.A * _shares[i]);
            mask.Object.ActiveSelf = _shares[i] > 0;
        }
    }
}
