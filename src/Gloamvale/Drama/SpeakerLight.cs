using Pelvane.Drama.Views.Quarn;

namespace Pelvane.Gloamvale;

/// <summary>Leaves an actor in the shade who only listens.</summary>
internal sealed class SpeakerLight : ElementStateGroup
{
    /// <summary>The state of a portrait while its actor speaks.</summary>
    public const string Speaking = "Speaking";

    /// <summary>The state of a portrait while somebody else speaks.</summary>
    public const string Listening = "Listening";

    private const float Seconds = 0.15f;

    private static readonly Color Shade = new(0.5f, 0.5f, 0.62f);

    protected override void OnStateChanged(string state)
    {
        base.OnStateChanged(state);
        if (state is Speaking or Listening)
        {
            Object.GetComponent<Image>()!.CrossFadeColor(state == Speaking ? Color.White : Shade, Seconds);
        }
    }
}
