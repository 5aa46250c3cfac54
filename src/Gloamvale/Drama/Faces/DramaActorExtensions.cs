using System.Runtime.CompilerServices;
using GeneratedCommon.Tasks;
using PvCommon;

namespace Pelvane.Gloamvale;

/// <summary>
/// Paints expressions over an actor's picture. The actor's sheet has the body, the place of the face, every expression by its
/// number, and the frames of a blink.
/// </summary>
public static partial class DramaActorExtensions
{
    private const string FaceName = "Face";
    private const string Calm = "01";
    private const int LidMilliseconds = 24;

    /// <summary>The lids that move at present, so that a face that comes back soon doesn't blink twice as often.</summary>
    private static readonly ConditionalWeakTable<Image, ImagePatch[]> Blinks = [];

    public static string ToElementStateName(this FaceType faceType) => $"{(int)faceType:D2}";

    /// <summary>Shows the expression with a name. A calm actor blinks until somebody changes the expression.</summary>
    public static void SetFaceState(string state, IReadOnlyList<Sprite> sprites, QuarnObject actorObject)
    {
        state = state == FaceType.None.ToElementStateName() ? Calm : state;
        SetFaceSprite(Find(state, sprites), sprites, actorObject);
        if (state == Calm && FindBody(actorObject) is { } image && FindFace(Calm + "_1", sprites) is { } halfShut && FindFace(Calm + "_2", sprites) is { } shut)
        {
            BlinkAsync(image, [halfShut, shut]).FireAndForget();
        }
    }

    /// <summary>Paints one sprite of the actor's sheet over the face. Without one, the face of the body itself shows.</summary>
    public static void SetFaceSprite(Sprite? faceSprite, IReadOnlyList<Sprite> sprites, QuarnObject actorObject) =>
        FindBody(actorObject)?.Patch = ToPatch(faceSprite, sprites);

    /// <summary>Where on the actor's sheet the face is; windows centre the picture on it.</summary>
    public static Rect? GetFaceArea(IEnumerable<Sprite> sprites) => Find(FaceName, sprites)?.Area;

    private static Image? FindBody(QuarnObject actorObject) => actorObject.GetComponentInChildren<Image>(includeInactive: true);

    private static Sprite? Find(string name, IEnumerable<Sprite> sprites) => sprites.FirstOrDefault(sprite => sprite.Name == name);

    private static ImagePatch? FindFace(string name, IReadOnlyList<Sprite> sprites) => ToPatch(Find(name, sprites), sprites);

    private static ImagePatch? ToPatch(Sprite? face, IReadOnlyList<Sprite> sprites) =>
        face is not null && GetFaceArea(sprites) is { } place ? new ImagePatch(place, face.Area) : null;

    private static async Task BlinkAsync(Image image, ImagePatch[] lids)
    {
        Blinks.AddOrUpdate(image, lids);
        var open = image.Patch;
        var shown = open;
        while (true)
        {
            await TaskHelper.Delay(2000);
            for (var blinks = CosmeticRandom.Shared.Next(2) + 1; blinks > 0; blinks--)
            {
                await TaskHelper.Delay(130);
                foreach (var lid in lids)
                {
                    if (!Show(lid))
                    {
                        return;
                    }

                    await TaskHelper.Delay(LidMilliseconds);
                }

                await TaskHelper.Delay(66);
                if (!Show(open))
                {
                    return;
                }
            }
        }

        bool Show(ImagePatch? patch)
        {
            if (!image.Exists() || image.Patch != shown || !Blinks.TryGetValue(image, out var latest) || latest != lids)
            {
                return false;
            }

            image.Patch = shown = patch;
            return true;
        }
    }
}
