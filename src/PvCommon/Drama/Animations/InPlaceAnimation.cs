using PvCommon.Timeline;

namespace Pelvane.Drama.Player;

/// <summary>Moves the parts of one object from frame to frame, so that whoever shows the object follows it.</summary>
public abstract class InPlaceAnimation<T> : ValueAnimation<T>
    where T : new()
{
    protected InPlaceAnimation() => (From, To) = (new T(), new T());

    public override T Value { get; } = new();

    public override void Update()
    {
        base.Update();
        Interpolate();
    }

    /// <summary>Sets the parts of <see cref="Value"/> by the progress.</summary>
    protected internal abstract void Interpolate();
}
