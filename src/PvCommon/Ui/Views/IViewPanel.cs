namespace PvCommon.UI.Controls;

public interface IViewPanel : IView
{
    IEnumerable<IView> Children { get; }
}
