using System.Collections;
using System.Numerics;
using Quarn;

namespace InGame;

/// <summary>Small timed movements. They change only what is seen.</summary>
public static class CAction
{
    /// <summary>Hands over the elapsed seconds in every frame.</summary>
    public static IEnumerator Run(float duration, Action<float> action) => throw new NotImplementedException();

    public static IEnumerator Lerp(float duration, float fm, float to, Action<float> action, CancellationToken ct = default) =>
        throw new NotImplementedException();

    /// <summary>On the way the depth is 0; only the last call has the destination's.</summary>
    public static IEnumerator Lerp(float duration, Vector3 src, Vector3 dst, Action<Vector3> action) =>
        throw new NotImplementedException();

    public static IEnumerator Ease(EaseType easeType, float duration, float src, float dst, Action<float> action) =>
        throw new NotImplementedException();

    /// <inheritdoc cref="Lerp(float, Vector3, Vector3, Action{Vector3})"/>
    public static IEnumerator Ease(EaseType easeType, float duration, Vector3 src, Vector3 dst, Action<Vector3> action) =>
        throw new NotImplementedException();

    public static IEnumerator EaseFade(QuarnObject obj, EaseType easeType, float fm, float to, float duration) =>
        throw new NotImplementedException();

    public static IEnumerator Move(QuarnObject obj, Loc fm, Loc to) => throw new NotImplementedException();

    public static IEnumerator Move(QuarnObject obj, float duration, Vector3 src, Vector3 dst) =>
        throw new NotImplementedException();

    public static IEnumerator Move(CharacterBase character, float duration, Vector3 dst) => throw new NotImplementedException();

    public static IEnumerator MoveWithEase(CharacterBase character, float duration, Vector3 dst, EaseType easeType) =>
        throw new NotImplementedException();

    /// <summary>Walks a character to another cell; the camera follows the player.</summary>
    public static IEnumerator MoveCharacterWithSyncCamera(CharacterBase character, Loc fm, Loc to, CancellationToken ct) =>
        throw new NotImplementedException();

    public static IEnumerator DeadEnemy(Enemy enemy) => throw new NotImplementedException();

    public static IEnumerator ShootArrow(Vector3 src, Vector3 dst, Dir arrowDir, int arrowImageId) =>
        throw new NotImplementedException();

    public static IEnumerator QuakeScreen(float duration) => throw new NotImplementedException();

    /// <summary>Lifts a character out of the view.</summary>
    public static IEnumerator Warp(CharacterBase character) => throw new NotImplementedException();
}
