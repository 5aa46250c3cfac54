using System.Numerics;
using Pelvane.Drama.Generator;
using Pelvane.Drama.Views.Quarn;
using Quarn;

namespace Pelvane.Gloamvale;

/// <summary>The template of a portrait: the picture, a face on it, and the light that falls on who speaks.</summary>
internal static class ActorPortrait
{
    private const string Body = "body";
    private const string Face = "Face";

    /// <summary>The object called "Face" marks where the face is.</summary>
    public static QuarnObject Create(IReadOnlyList<Sprite> sprites)
    {
        var (body, face) = (Find(Body), Find(Face));
        var unitsPerPixel = 100 / body.PixelsPerUnit;
        var portrait = new QuarnObject("Portrait", RectTransform.At(Alignment.LowerCenter, body.Area.Width * unitsPerPixel, body.Area.Height * unitsPerPixel));
        var image = portrait.AddComponent(new Image { Sprite = body });
        portrait.AddComponent(new SpriteElementStateGroup(image, face, sprites));
        portrait.AddComponent(new SpeakerLight(image));
        var place = (face.Area.Min - body.Area.Min) * unitsPerPixel;
        _ = new QuarnObject(
            Face, RectTransform.At(Alignment.UpperLeft, face.Area.Width * unitsPerPixel, face.Area.Height * unitsPerPixel, place.X, -place.Y), portrait);
        return portrait;

        Sprite Find(string name) => sprites.First(sprite => sprite.Name == name);
    }

    /// <summary>Darkens who only listens.</summary>
    private sealed class SpeakerLight(Image image) : ElementStateGroup
    {
        private const float Seconds = 0.15f;

        private static readonly Color Shade = new(0.5f, 0.5f, 0.62f);

        protected override void OnStateChanged(string state)
        {
            if (state is ConceptualPortrait.Speaking or ConceptualPortrait.Listening)
            {
                image.CrossFadeColor(state == ConceptualPortrait.Speaking ? Color.White : Shade, Seconds);
            }
        }
    }
}
