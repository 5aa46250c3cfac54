namespace Quarn;

/// <summary>Asked in every frame in which this element is selected, before keys move the selection.</summary>
public interface IKeyHandler
{
    /// <summary>Whether the element took this frame's keys for itself.</summary>
    bool HandleKeys();
}
