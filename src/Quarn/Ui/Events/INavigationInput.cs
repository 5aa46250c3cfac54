namespace Quarn;

/// <summary>Tells which way the player moves the selection, and what is done with it.</summary>
public interface INavigationInput
{
    /// <summary>Where the player holds it to.</summary>
    MoveDirection? Direction { get; }

    /// <summary>True in the frame in which the player confirms.</summary>
    bool IsConfirming { get; }

    /// <summary>True in the frame in which the player steps back.</summary>
    bool IsCanceling { get; }
}
