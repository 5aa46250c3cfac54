namespace InGame;

/// <summary>Owns a sprite animation and the scene object that it lives on.</summary>
public abstract class KinemoraObject(QuarnObject quarnObject) : IDisposable
{
    private const float Front = 0;
    private const float Back = 1;

    protected QuarnObject QuarnObject { get; } = quarnObject;

    public KinemoraRoot Root { get; } = quarnObject.GetComponentInChildren<KinemoraRoot>(true)
        ?? throw new ArgumentException($"'{quarnObject.Name}' has no sprite animation.", nameof(quarnObject));

    public bool IsDisposed { get; private set; }

    public virtual bool Visible
    {
        get => QuarnObject.ActiveSelf;
        set => QuarnObject.ActiveSelf = value;
    }

    public virtual void Dispose()
    {
        IsDisposed = true;
        QuarnObject.Destroy();
    }

    /// <summary>The part that follows the character's body, for things that are worn on it.</summary>
    public Transform? GetBody() => Root.Transform.Find("position/body");

    public void BringToFront() => SetPositionZ(Front);

    public void BringToBack() => SetPositionZ(Back);

    public void SetPositionZ(float z) =>
        QuarnObject.Transform.Position = Utils.SubstituteZ(QuarnObject.Transform.Position, Math.Clamp(z, Front, Back));
}
