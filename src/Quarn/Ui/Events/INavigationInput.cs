namespace Quarn;

/// <summary>Tells which way the player moves the selection, and what is done with it.</summary>
public interface INavigationInput
{
    /// <summary>True in the frame in which the player confirms.</summary>
    bool IsConfirming { get; }

    /// <summary>True in the frame in which the player steps back.</summary>
    bool IsCanceling { get; }

    /// <summary>How far the player pushes that way, from 0 to 1. A stick gives values between, and two keys push two ways.</summary>
    float GetPush(MoveDirection way);
}
