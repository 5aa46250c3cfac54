namespace PvCommon;

/// <summary>A unit of work that is updated once per frame until it reports that it has finished.</summary>
public interface IUpdatable : IDisposable
{
    bool IsDisposed { get; }

    void Update();
}
