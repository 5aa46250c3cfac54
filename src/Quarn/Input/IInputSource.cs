namespace Quarn;

/// <summary>The devices of the running program.</summary>
public interface IInputSource
{
    /// <summary>
    /// Fills an empty snapshot with the present state. Whatever was pressed and let go since the last call still counts
    /// as down in this one, so that no quick tap is lost.
    /// </summary>
    void Read(InputSnapshot snapshot);
}
