namespace PvCommon.UI.Controls;

/// <summary>A view that stands for a value, which the player picks by a click.</summary>
public interface IViewResult<out TResult>
{
    TResult Result { get; }
}
