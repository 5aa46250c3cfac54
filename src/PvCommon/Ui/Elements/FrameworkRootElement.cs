namespace PvCommon.UI.Controls;

/// <summary>Where every search for a service ends.</summary>
public class FrameworkRootElement : AsyncFrameworkElement, IComposite
{
    IReadOnlyList<IComposite> IComposite.Parents => [];
}
