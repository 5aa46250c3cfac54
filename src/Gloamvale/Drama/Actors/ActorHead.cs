using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;

namespace Pelvane.Gloamvale.UI;

/// <summary>The head of somebody from the stories, in a framed square.</summary>
public sealed class ActorHead : Image
{
    /// <summary>Of a head with its hair, beside the face.</summary>
    private const float Width = 2.2f;

    /// <summary>How far the face stands below the middle, so that there is room for the hair.</summary>
    private const float Depth = 0.14f;

    private readonly float _size;

    private ActorHead(float size) => (_size, ReceivesPointer) = (size, false);

    public static ActorHead AddTo(QuarnObject parent, float size)
    {
        var slot = parent.AddChild("Portrait", new RectTransform(), new Panel { Color = Palette.Ink, LineColor = Palette.Line, Radius = 12 }).Object;
        slot.AddComponent(new LayoutElement { Width = new LayoutSize(size), Height = new LayoutSize(size) });
        var window = slot.AddChild("Window", RectTransform.Fill(new Edges(3)), new Mask()).Object;
        return window.AddChild("Actor", new RectTransform(), new ActorHead(size));
    }

    /// <param name="portraitPath">As <see cref="DramaActorDisplayExtensions.GetPortraitPath"/> gives it.</param>
    /// <param name="face">The mood. Without one, the actor is calm and blinks.</param>
    public void Show(string portraitPath, DramaActorExtensions.FaceType face)
    {
        var sprites = AssetBundleAssetLoader.LoadAll<Sprite>($"{AssetManager.DramaImagePath}/{portraitPath}");
        var body = sprites[0];
        Sprite = body;
        DramaActorExtensions.SetFaceState(face.ToElementStateName(), sprites, Object);
        if (DramaActorExtensions.GetFaceArea(sprites) is { } area)
        {
            var scale = _size / (area.Width * Width);
            var distance = area.Center - body.Area.Center;
            RectTransform.SizeDelta = body.Area.Size * scale;
            RectTransform.AnchoredPosition = new Vector2(-distance.X, distance.Y) * scale - new Vector2(0, Depth * _size);
        }
    }
}
