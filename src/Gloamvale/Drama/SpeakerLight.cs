using Pelvane.Drama.Generator;
using Pelvane.Drama.Views.Quarn;
using Quarn;

namespace Pelvane.Gloamvale;

/// <summary>Leaves an actor in the shade who only listens.</summary>
internal sealed class SpeakerLight : ElementStateGroup
{
    private const float Seconds = 0.15f;

    private static readonly Color Shade = new(0.5f, 0.5f, 0.62f);

    protected override void OnStateChanged(string state)
    {
        base.OnStateChanged(state);
        if (state is ConceptualPortrait.Speaking or ConceptualPortrait.Listening)
        {
            Object.GetComponent<Image>()!.CrossFadeColor(state == ConceptualPortrait.Speaking ? Color.White : Shade, Seconds);
        }
    }
}
