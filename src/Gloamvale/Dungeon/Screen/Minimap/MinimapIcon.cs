namespace InGame;

/// <summary>A mark on the minimap, which may blink.</summary>
public sealed class MinimapIcon : Image
{
    private const float HalfPeriod = 0.5f;

    private float _elapsed;

    public bool IsBlink
    {
        get;
        set
        {
            field = value;
            Color = Color.White;
        }
    }

    protected override void Update()
    {
        base.Update();
        if (!IsBlink)
        {
            return;
        }

        _elapsed += Time.DeltaTime;
        if (_elapsed >= HalfPeriod)
        {
            _elapsed -= HalfPeriod;
            Color = Color.WithAlpha(1 - Color.A);
        }
    }
}
