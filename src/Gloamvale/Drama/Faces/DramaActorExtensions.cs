using GeneratedCommon.Tasks;
using PvCommon;
using Quarn;

namespace Pelvane.Gloamvale;

/// <summary>
/// Paints expressions over an actor's picture. The actor's sheet has the body, the place of the face, every expression by its
/// number, and the frames of a blink.
/// </summary>
public static partial class DramaActorExtensions
{
    private const string FaceName = "Face";
    private const int LidMilliseconds = 24;

    /// <summary>Only one face blinks at a time.</summary>
    private static CancellationTokenSource? _cts;

    public static string ToElementStateName(this FaceType faceType) => $"{(int)faceType:D2}";

    /// <summary>Shows the expression with a name. That of <see cref="FaceType.None"/> is the ordinary one, which blinks.</summary>
    public static void SetFaceState(string state, IReadOnlyList<Sprite> sprites, QuarnObject actorObject)
    {
        _cts?.Cancel();
        var isBlinking = state == FaceType.None.ToElementStateName();
        state = isBlinking ? FaceType.Normal.ToElementStateName() : state;
        var face = sprites.FirstOrDefault(sprite => sprite.Name == state);
        SetFaceSprite(face, sprites, actorObject);
        if (isBlinking && sprites.Where(sprite => sprite.Name.StartsWith(state + "_", StringComparison.Ordinal)).ToArray() is { Length: > 0 } lids)
        {
            _cts = new CancellationTokenSource();
            BlinkAsync(face, lids, sprites, actorObject, _cts.Token).FireAndForget();
        }
    }

    /// <summary>Where on the actor's sheet the face is; windows centre the picture on it.</summary>
    public static Rect? GetFaceArea(IEnumerable<Sprite> sprites) => sprites.FirstOrDefault(static sprite => sprite.Name == FaceName)?.Area;

    /// <summary>Without a face, the one that belongs to the body shows.</summary>
    private static void SetFaceSprite(Sprite? faceSprite, IEnumerable<Sprite> sprites, QuarnObject actorObject)
    {
        if (actorObject.GetComponentInChildren<Image>(includeInactive: true) is { } image)
        {
            image.Patch = faceSprite is not null && GetFaceArea(sprites) is { } place ? new ImagePatch(place, faceSprite.Area) : null;
        }
    }

    /// <summary>Only looks nice, so it draws from a source of its own.</summary>
    private static async Task BlinkAsync(Sprite? face, Sprite[] lids, IReadOnlyList<Sprite> sprites, QuarnObject actorObject, CancellationToken ct)
    {
        var random = new Random();
        while (true)
        {
            await TaskHelper.Delay(2000, ct);
            for (var blinks = random.Next(2) + 1; blinks > 0; blinks--)
            {
                await TaskHelper.Delay(130, ct);
                foreach (var lid in lids)
                {
                    Show(lid);
                    await TaskHelper.Delay(LidMilliseconds, ct);
                }

                await TaskHelper.Delay(66, ct);
                Show(face);
            }
        }

        void Show(Sprite? sprite)
        {
            if (!actorObject.Exists())
            {
                throw new OperationCanceledException();
            }

            SetFaceSprite(sprite, sprites, actorObject);
        }
    }
}
