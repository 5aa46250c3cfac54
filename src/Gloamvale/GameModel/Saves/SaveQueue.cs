using System.Collections.Concurrent;
using GeneratedCommon.Tasks;
using Quarn;

namespace Pelvane.Gloamvale.Game;

/// <summary>Writes saves in the background, in the order in which they were made.</summary>
/// <remarks>A save that fails stays at the head: the next one who needs the files tries again, and hears of it.</remarks>
public sealed class SaveQueue
{
    private readonly ConcurrentQueue<(string FileName, Action Write)> _saves = new();
    private readonly Lock _writing = new();

    public void Add(string fileName, Action write)
    {
        // Were more than one save of a file to wait, the end of the program could cost more than the last action.
        if (_saves.Any(save => save.FileName == fileName))
        {
            Finish();
        }

        _saves.Enqueue((fileName, write));

        // The end of the program would stop the background.
        AppDomain.CurrentDomain.ProcessExit += FinishAtExit;
        Task.Run(() =>
        {
            Finish();
            AppDomain.CurrentDomain.ProcessExit -= FinishAtExit;
        }).FireAndForget();
    }

    /// <summary>Returns when all saves are on the disk.</summary>
    public void Finish()
    {
        lock (_writing)
        {
            while (_saves.TryPeek(out var save))
            {
                save.Write();
                _saves.TryDequeue(out _);
            }
        }
    }

    private void FinishAtExit(object? sender, EventArgs args)
    {
        try
        {
            Finish();
        }
        catch (Exception exception)
        {
            Log.Exception(exception, "The last save is lost");
        }
    }
}
