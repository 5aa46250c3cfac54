namespace PvCommon.Updatables;

/// <summary>A unit of work that is handed the data of each update until it reports that it has finished.</summary>
public interface IUpdatable<T> : IDisposable
{
    bool IsDisposed { get; }

    void Update(in T data);
}
