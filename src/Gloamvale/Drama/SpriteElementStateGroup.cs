using Quarn;

namespace Pelvane.Drama.Views.Quarn;

/// <summary>Paints faces over the one of a portrait. A calm face blinks now and then.</summary>
/// <param name="image">Shows the portrait.</param>
/// <param name="face">The place of the face on the same sheet.</param>
/// <param name="sprites">The faces "01" to "09", and "01_1" and so on for a blink.</param>
public sealed class SpriteElementStateGroup(global::Quarn.Image image, Sprite face, IReadOnlyList<Sprite> sprites) : ElementStateGroup
{
    private const string CalmFace = "01";
    private const float SecondsBetweenBlinks = 2;
    private const float SecondsBeforeBlink = 0.13f;
    private const float SecondsPerFrame = 0.024f;
    private const float SecondsShut = 0.066f;

    private readonly Sprite[] _blink = [.. sprites.Where(static sprite => sprite.Name.StartsWith(CalmFace + "_", StringComparison.Ordinal))];
    private string _state = CalmFace;
    private float _time;
    private int _blinks = 1;

    private float SecondsPerBlink => SecondsBeforeBlink + _blink.Length * SecondsPerFrame + SecondsShut;

    public void SetFaceType(Pelvane.Gloamvale.FaceType faceType) => OnStateChanged(((int)faceType).ToString("D2"));

    /// <summary>Shows the calm face.</summary>
    public void SetBlink() => SetFaceType(Pelvane.Gloamvale.FaceType.None);

    protected override void OnStateChanged(string state)
    {
        state = state == "00" ? CalmFace : state;
        if (state != _state && sprites.FirstOrDefault(sprite => sprite.Name == state) is { } shown)
        {
            _state = state;
            _time = 0;
            Show(shown);
        }
    }

    protected override void Update()
    {
        if (_state != CalmFace || _blink.Length == 0)
        {
            return;
        }

        _time += Time.UnscaledDeltaTime;
        var blinking = _time - SecondsBetweenBlinks;
        if (blinking >= _blinks * SecondsPerBlink)
        {
            _time = 0;
            _blinks = Random.Shared.Next(1, 3);
        }

        // Each frame of a blink comes in turn, and the last one stays a little.
        var frame = (int)MathF.Floor((blinking % SecondsPerBlink - SecondsBeforeBlink) / SecondsPerFrame);
        Show(blinking < 0 || _time == 0 || frame < 0 ? null : _blink[Math.Min(frame, _blink.Length - 1)]);
    }

    private void Show(Sprite? shown) => image.Patch = shown is null ? null : new ImagePatch(face.Area, shown.Area);
}
