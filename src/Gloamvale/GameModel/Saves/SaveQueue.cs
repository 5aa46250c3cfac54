using System.Diagnostics;
using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Tasks;

namespace Pelvane.Gloamvale.Game;

/// <summary>Changes files in the background, in the order in which the game asked for it.</summary>
/// <remarks>
/// A change that fails is reported and holds up all later ones, so the files on the disk always fit together. The game goes
/// on with what waits here, and each further change brings a new attempt.
/// </remarks>
internal sealed class SaveQueue
{
    private static readonly TimeSpan PauseBetweenReports = TimeSpan.FromMinutes(5);

    private readonly List<SaveChange> _waiting = [];
    private readonly Lock _listing = new();
    private readonly Lock _writing = new();
    private volatile bool _isFailing;
    private long _reported;

    public bool IsClosed { get; private set; }

    public void Add(SaveChange change)
    {
        if (IsClosed)
        {
            return;
        }

        // Were more than one save of a file to wait, the end of the program could cost more than the last action.
        if (FindLast(change.FileName) is not null)
        {
            CatchUp();
        }

        lock (_listing)
        {
            if (_waiting.Count == 0)
            {
                // The end of the program would stop the background.
                AppDomain.CurrentDomain.ProcessExit += FinishAtExit;
            }

            // A deletion never overtakes: the file may be all that there is until the changes before it are written.
            var last = _waiting.FindLastIndex(other => other.FileName == change.FileName);
            if (change.Record is not null && last >= 0 && _waiting[last].Record is not null)
            {
                _waiting[last] = change;
            }
            else
            {
                _waiting.Add(change);
            }
        }

        Task.Run(FinishOrReport).FireAndForget();
    }

    /// <summary>The newest change of a file that waits to be written.</summary>
    public SaveChange? FindLast(string fileName)
    {
        lock (_listing)
        {
            return _waiting.FindLast(change => change.FileName == fileName);
        }
    }

    /// <summary>Waits for the disk, unless that is failing.</summary>
    public void CatchUp()
    {
        if (!_isFailing)
        {
            FinishOrReport();
        }
    }

    /// <summary>Writes what waits, and drops every later change. What was deleted can't come back with the last save of the program.</summary>
    public void Close()
    {
        Finish();
        IsClosed = true;
    }

    /// <summary>Returns when all changes are on the disk.</summary>
    /// <exception cref="AggregateException">One of them can't be written. It goes on waiting.</exception>
    public void Finish()
    {
        lock (_writing)
        {
            while (FindFirst() is { } change)
            {
                change.Apply();
                Remove(other => other == change);
            }

            _isFailing = false;
        }
    }

    /// <summary>Writes what an action saves before it returns. What can't be written now never will be.</summary>
    /// <exception cref="AggregateException">A file can't be written.</exception>
    public void WriteAtOnce(Action save)
    {
        lock (_writing)
        {
            Finish();
            try
            {
                save();
                Finish();
            }
            catch
            {
                Remove(_ => true);
                throw;
            }
        }
    }

    private SaveChange? FindFirst()
    {
        lock (_listing)
        {
            return _waiting.FirstOrDefault();
        }
    }

    private void Remove(Predicate<SaveChange> isDone)
    {
        lock (_listing)
        {
            _waiting.RemoveAll(isDone);
            if (_waiting.Count == 0)
            {
                AppDomain.CurrentDomain.ProcessExit -= FinishAtExit;
            }
        }
    }

    private void FinishOrReport()
    {
        lock (_writing)
        {
            try
            {
                Finish();
            }
            catch (AggregateException exception)
            {
                // A message at every turn would make the game unplayable.
                if (!_isFailing || Stopwatch.GetElapsedTime(_reported) > PauseBetweenReports)
                {
                    (_isFailing, _reported) = (true, Stopwatch.GetTimestamp());
                    Application.Current.ReportUnhandledException(exception);
                }
            }
        }
    }

    private void FinishAtExit(object? sender, EventArgs args)
    {
        try
        {
            Finish();
        }
        catch (AggregateException exception)
        {
            Log.Exception(exception, "The last save is lost");
        }
    }
}
