namespace Quarn;

/// <summary>The devices of the running program.</summary>
public interface IInputSource
{
    /// <summary>Fills an empty snapshot with the present state.</summary>
    void Read(InputSnapshot snapshot);
}
