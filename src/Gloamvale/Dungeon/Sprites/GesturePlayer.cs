using System.Numerics;

namespace InGame;

/// <summary>
/// Lays a gesture over whatever clip a character plays. It moves only the pictures within the sprite,
/// so the rules and the camera never notice.
/// </summary>
internal sealed class GesturePlayer(KinemoraRoot root, KinemoraRoot shadowRoot) : QuarnBehaviour
{
    private const float FramesPerSecond = 60;

    private readonly Node _body = new(root);
    private readonly Node _shadow = new(shadowRoot);
    private readonly ColorMix _flash = new();
    private Func<float, Posture?>? _gesture;
    private float _frame;

    /// <summary>The character's lasting colour, which a flash covers for a moment.</summary>
    public ColorMix? Tint
    {
        get;
        set => root.ColorBlend = field = value;
    }

    /// <summary>Takes the place of the gesture before it. A character that is hidden makes none.</summary>
    public void Play(Func<float, Posture?> gesture) => (_gesture, _frame) = (Object.ActiveSelf ? gesture : null, 0);

    public void Stop()
    {
        if (_gesture is not null)
        {
            _gesture = null;
            Show(new Posture(Vector2.Zero));
        }
    }

    protected override void OnDisable() => Stop();

    // The clips have set their poses by now.
    protected override void LateUpdate()
    {
        if (_gesture?.Invoke(_frame) is { } posture)
        {
            Show(posture);
            _frame += Time.DeltaTime * FramesPerSecond;
        }
        else
        {
            Stop();
        }
    }

    private void Show(Posture posture)
    {
        _body.Show(posture);
        _shadow.Show(new Posture(posture.Shift) { Stretch = new Vector2(MathF.Min(1, posture.Stretch.X)) });
        _flash.Color = posture.Flash;
        root.ColorBlend = posture.Flash.A > 0 ? _flash : Tint;
    }

    /// <summary>The first part of a sprite, which stands at its feet and carries all others.</summary>
    private sealed class Node(KinemoraRoot sprite)
    {
        private readonly Transform _part = sprite.Transform.Children[0];
        private readonly Vector3 _rest = sprite.Transform.Children[0].LocalPosition;

        public void Show(Posture posture)
        {
            _part.LocalPosition = _rest;
            _part.Position += new Vector3(posture.Shift * Config.ActualMapChipSize, 0);
            _part.LocalScale = new Vector3(posture.Stretch, 1);
            _part.LocalRotation = Quaternion.CreateFromAxisAngle(Vector3.UnitZ, float.DegreesToRadians(posture.Tilt));
        }
    }
}
