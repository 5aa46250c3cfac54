using System.Numerics;

namespace InGame;

/// <summary>A small number on a button that swells for a moment when it changes.</summary>
public sealed class CountBadge : QuarnBehaviour
{
    private const float PulseSeconds = 0.25f;
    private const float PulseScale = 0.35f;

    private readonly ClipAnimation _pulse = new();
    private readonly Text _text = new()
    {
        FontSize = 24,
        IsBold = true,
        Wraps = false,
        Alignment = Alignment.MiddleCenter,
        Outline = new Outline(Palette.Outline, 3),
        ReceivesPointer = false,
    };

    public void Show(string content, bool isPulsing = true)
    {
        _text.Content = content;
        if (isPulsing)
        {
            _pulse.Play(null);
        }
    }

    protected override void Awake()
    {
        Object.AddChild("Count", RectTransform.Fill(), _text);
        Object.AddComponent(_pulse);
        _pulse.Add("Active", PulseSeconds, time =>
        {
            var scale = 1 + PulseScale * MathF.Sin(MathF.Min(1, time / PulseSeconds) * MathF.PI);
            _text.Transform.LocalScale = new Vector3(scale, scale, 1);
        });
    }
}
