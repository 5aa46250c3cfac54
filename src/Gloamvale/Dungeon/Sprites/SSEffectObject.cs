using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>An effect that its owner plays, moves and disposes of.</summary>
public sealed class SSEffectObject(QuarnObject quarnObject) : IDisposable
{
    private readonly KinemoraRoot _root = quarnObject.GetComponentInChildren<KinemoraRoot>(true)
        ?? throw new ArgumentException($"'{quarnObject.Name}' has no sprite animation.", nameof(quarnObject));

    /// <param name="no">The clip, or -1 for the one that is selected.</param>
    /// <param name="speed">0 keeps the speed it has.</param>
    public void Play(int no = -1, float speed = 0) => _root.Play(new KinemoraRequest(no, Count: 1, Rate: speed));

    /// <inheritdoc cref="KinemoraExtensions.WaitAnimation"/>
    public IEnumerator WaitAnimation(int frameCount = KinemoraExtensions.LastFrame) => _root.WaitAnimation(frameCount);

    public void SetAlpha(float a) => _root.Opacity = a;

    public void SetScale(float scale) =>
        quarnObject.Transform.LocalScale *= new Vector3(scale, scale, 1);

    public void SetPositionZ(float z) => _root.Transform.Position = Utils.SubstituteZ(_root.Transform.Position, z);

    public void SetPositionXY(Vector3 position) =>
        _root.Transform.Position = Utils.SubstituteZ(position, _root.Transform.Position.Z);

    public void Dispose() => quarnObject.Destroy();
}
