using System.Reactive.Subjects;

namespace InGame;

/// <summary>The last warnings and errors of a run, for those who build the game.</summary>
public sealed class Logger
{
    private const int Capacity = 10;

    private readonly Queue<string> _warnings = new();
    private readonly Queue<string> _errors = new();
    private readonly Subject<(int Count, bool IsShowing)> _warningAdd = new();
    private readonly Subject<(int Count, bool IsShowing)> _errorAdd = new();

    public IObservable<(int Count, bool IsShowing)> ObserveWarningAdd => _warningAdd;

    public IObservable<(int Count, bool IsShowing)> ObserveErrorAdd => _errorAdd;

    public void LogWarning(string text, bool isShowing) => Add(_warnings, _warningAdd, text, isShowing);

    public void LogError(string text, bool isShowing) => Add(_errors, _errorAdd, text, isShowing);

    public string GetWarnings() => string.Join('\n', _warnings);

    public string GetErrors() => string.Join('\n', _errors);

    private static void Add(Queue<string> entries, Subject<(int Count, bool IsShowing)> added, string text, bool isShowing)
    {
        if (entries.Count == Capacity)
        {
            entries.Dequeue();
        }

        entries.Enqueue(text);
        added.OnNext((entries.Count, isShowing));
    }
}
