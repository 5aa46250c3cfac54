using Pelvane.Drama.Generator;
using Pelvane.Drama.Views.Quarn;
using Pelvane.Gloamvale.UI;
using Quarn;

namespace Pelvane.Gloamvale;

/// <summary>Lets a portrait follow its scene: it changes its face, and whoever only listens stands in the shade.</summary>
/// <param name="image">Shows the portrait.</param>
/// <param name="portraitPath">Which one.</param>
internal sealed class ActorPortrait(ActorImage image, string portraitPath) : ElementStateGroup
{
    private const float Seconds = 0.15f;

    private static readonly Color Shade = new(0.5f, 0.5f, 0.62f);

    protected override void Awake() => image.Show(portraitPath, FaceType.Normal);

    protected override void OnStateChanged(string state)
    {
        if (int.TryParse(state, out var face))
        {
            image.Show(portraitPath, (FaceType)face);
        }
        else if (state is ConceptualPortrait.Speaking or ConceptualPortrait.Listening)
        {
            image.CrossFadeColor(state == ConceptualPortrait.Speaking ? Color.White : Shade, Seconds);
        }
    }
}
