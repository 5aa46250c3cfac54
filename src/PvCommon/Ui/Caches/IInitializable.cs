namespace PvCommon.UI.Cache;

/// <summary>A cached view that has something to do each time it is handed out; it may be disposed each time it comes back.</summary>
public interface IInitializable
{
    void Initialize();
}
