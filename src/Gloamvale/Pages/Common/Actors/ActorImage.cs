using System.Collections;
using System.Numerics;
using Pelvane.Gloamvale.ResourceModel;
using Quarn;

namespace Pelvane.Gloamvale.UI;

/// <summary>The portrait of somebody from the stories. Whoever is calm blinks now and then.</summary>
public sealed class ActorImage : Image
{
    private const string Calm = "01";

    private static readonly Random Random = new();

    private Sprite[] _sprites = [];
    private Routine? _blinking;

    /// <summary>Adds a framed square for somebody's head. Call <see cref="ShowHead"/> with its size after the portrait has changed.</summary>
    public static ActorImage AddHead(QuarnObject parent, float size)
    {
        var slot = parent.AddChild("Portrait", new RectTransform(), new Panel { Color = Palette.Ink, LineColor = Palette.Line, Radius = 12 }).Object;
        slot.AddComponent(new LayoutElement { Width = new LayoutSize(size), Height = new LayoutSize(size) });
        var window = slot.AddChild("Window", RectTransform.Fill(new Edges(3)), new Mask()).Object;
        return window.AddChild("Actor", new RectTransform(), new ActorImage { ReceivesPointer = false });
    }

    /// <summary>Shows somebody in a mood.</summary>
    /// <param name="portraitPath">As <see cref="DramaActorDisplayExtensions.GetPortraitPath"/> gives it.</param>
    /// <param name="face">The mood.</param>
    public void Show(string portraitPath, FaceType face)
    {
        _sprites = AssetBundleAssetLoader.LoadAll<Sprite>($"{AssetManager.DramaImagePath}/{portraitPath}");
        Sprite = Find("body");
        var isCalm = face is FaceType.None or FaceType.Normal;
        ShowFace(isCalm ? Calm : ((int)face).ToString("D2"));
        _blinking?.Stop();
        _blinking = isCalm ? StartRoutine(Blink()) : null;
    }

    /// <summary>Brings the head to the middle of the parent, which has to cut off the rest.</summary>
    /// <param name="size">How wide and high the head becomes.</param>
    public void ShowHead(float size)
    {
        if (Sprite is not { } body || Find("Face") is not { } face)
        {
            return;
        }

        // A face is about half as wide as the head with its hair.
        var scale = size / (face.Area.Width * 1.9f);
        RectTransform.SizeDelta = body.Area.Size * scale;
        var distance = face.Area.Center - body.Area.Center;
        RectTransform.AnchoredPosition = new Vector2(-distance.X, distance.Y) * scale;
    }

    private Sprite? Find(string name) => Array.Find(_sprites, sprite => sprite.Name == name);

    private void ShowFace(string name) =>
        Patch = Find("Face") is { } covered && Find(name) is { } shown ? new ImagePatch(covered.Area, shown.Area) : null;

    private IEnumerator Blink()
    {
        while (true)
        {
            yield return new WaitForSeconds(2);
            for (var blinks = Random.Next(2); blinks >= 0; blinks--)
            {
                yield return new WaitForSeconds(0.13f);
                foreach (var lids in (string[])["01_1", "01_2"])
                {
                    ShowFace(lids);
                    yield return new WaitForSeconds(0.024f);
                }

                yield return new WaitForSeconds(0.066f);
                ShowFace(Calm);
            }
        }
    }
}
