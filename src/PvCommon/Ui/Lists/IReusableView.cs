namespace PvCommon.UI.Controls;

public interface IReusableView
{
    /// <summary>Brings the view back to how it was when it was new.</summary>
    void Reset();
}
