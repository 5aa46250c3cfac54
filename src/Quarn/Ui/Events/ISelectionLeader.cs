namespace Quarn;

/// <summary>Knows the order of the controls below it better than their places on the screen tell it.</summary>
public interface ISelectionLeader
{
    /// <summary>Selects the control that follows one in a direction. False leaves that to the engine, which takes the nearest.</summary>
    bool Lead(QuarnObject from, MoveDirection direction);
}
