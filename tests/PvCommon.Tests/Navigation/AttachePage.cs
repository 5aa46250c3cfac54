using TaskNavigation.Behaviours;

namespace PvCommon.Tests.Navigation;

/// <summary>Waits out of sight while another page is shown.</summary>
internal sealed class AttachePage : TestPage, ICacheablePage
{
    public List<string> Calls { get; } = [];

    /// <summary>Keeps the page from waiting.</summary>
    public Exception? Failure { get; set; }

    public void OnCaching()
    {
        Calls.Add("caching");
        if (Failure is not null)
        {
            throw Failure;
        }
    }

    public void OnCached() => Calls.Add("cached");

    public void OnRecycled() => Calls.Add("recycled");
}
