namespace PvCommon.ComponentModel;

/// <summary>A view model that is told when a view shows it and when that view lets it go.</summary>
public interface IAttachable
{
    void OnAttaching();

    void OnDetaching();
}
