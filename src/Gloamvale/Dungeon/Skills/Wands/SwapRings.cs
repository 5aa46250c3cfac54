/*
 * Makes two effects with the given factory and plays a different clip on each, at different
 * depths. They stay where they were last put, so a caller that moves the character calls
 * SetPosition again, and it disposes of the pair when done.
 */
using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>A ring around somebody whose place or health is being swapped: one half before the character, one behind it.</summary>
internal sealed class SwapRings : IDisposable
{
    private const int BackClip = 0;
    private const int FrontClip = 1;

    private readonly SSEffectObject _front;
    private readonly SSEffectObject _back;

    public SwapRings(CharacterBase character, Func<Vector3, SSEffectObject> create)
    {
        _front = create(character.ActualPosition);
        _back = create(character.ActualPosition);
        SetPosition(character);
        _front.Play(FrontClip);
        _back.Play(BackClip);
    }

    public void SetPosition(CharacterBase character)
    {
        _front.SetPositionXY(character.ActualPosition);
        _front.SetPositionZ(character.Loc.ToPosition().Z);
        _back.SetPositionXY(character.ActualPosition);
        // The cell one step north lies deeper, which puts this half behind the character.
        _back.SetPositionZ(character.Loc.Forward(Dir.N).ToPosition().Z);
    }

    /// <summary>
    /// Only the front half is watched; the back one's progress doesn't count.
    /// </summary>
    public IEnumerator WaitAnimation(int frameCount = KinemoraExtensions.LastFrame) => _front.WaitAnimation(frameCount);

    public void Dispose()
    {
        _front.Dispose();
        _back.Dispose();
    }
}
