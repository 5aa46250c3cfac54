/*
 * Keeps the overlay's switches in local storage and turns them into the text that DebugInfoView
 * shows. The public switches read and write storage directly, while Text works from private copies
 * that Invalidate refreshes, so a changed switch shows after the next Invalidate. ShowLog is the
 * exception: it isn't stored and takes effect at once, by listening to the program's log and
 * passing messages on through Log.
 */
using GeneratedCommon.ApplicationModel;
using GeneratedCommon.Data;
using PvCommon.Storage;
using SystemAsync;

namespace Pelvane.Gloamvale.Development;

/// <summary>What the development overlay shows. Its switches outlast the program, and take effect with <see cref="Invalidate"/>.</summary>
public sealed class DebugInfoViewModel : BindableBase
{
    public const string DevelopmentKey = "Development";
    public const string DebugInfoKey = "DebugInfo";

    private const int Mebibyte = 1024 * 1024;

    private readonly GameModel _game;
    private readonly FramePerSecond _fps;
    private readonly LocalFolderKeyValueStorage _storage;
    /// <summary>
    /// The leading space parts it from the readings that Text puts before it.
    /// </summary>
    private readonly string _buildNumber = " " + BuildNumber.GetBuildNumber();
    private bool _isFps;
    private bool _isMemoryUsage;
    private bool _isBuildNumber;

    public DebugInfoViewModel(GameModel game, IStorage storage, FramePerSecond fps)
    {
        (_game, _fps) = (game, fps);
        _storage = new(storage.OpenFolder(DevelopmentKey).OpenFolder(DebugInfoKey));
        Invalidate();
    }

    /// <summary>The stored switch behind <see cref="ShowDebugButton"/>.</summary>
    public bool IsDebug
    {
        // The property names double as storage keys, so renaming ShowDebugButton would lose the
        // saved choice. This reads back a new value at once, while ShowDebugButton itself waits
        // for Invalidate.
        get => Read(nameof(ShowDebugButton)) is true;
        set => Write(nameof(ShowDebugButton), value);
    }

    public bool IsFps
    {
        get => Read(nameof(IsFps)) is true;
        set => Write(nameof(IsFps), value);
    }

    public bool IsMemoryUsage
    {
        get => Read(nameof(IsMemoryUsage)) is true;
        set => Write(nameof(IsMemoryUsage), value);
    }

    public bool IsBuildNumber
    {
        get => Read(nameof(IsBuildNumber)) is true;
        set => Write(nameof(IsBuildNumber), value);
    }

    public bool ShowDebugButton
    {
        get;
        private set => SetProperty(ref field, value, nameof(ShowDebugButton));
    }

    /// <summary>Whether the program's log is listened to and shown.</summary>
    public bool ShowLog
    {
        get;
        set
        {
            // Removing a handler that isn't attached does nothing, so setting true twice still
            // leaves one subscription and no message is handled twice.
            Quarn.Log.Received -= HandleLog;
            if (value)
            {
                Quarn.Log.Received += HandleLog;
            }

            SetProperty(ref field, value, nameof(ShowLog));
        }
    }

    /// <summary>The latest message.</summary>
    public string? Log
    {
        get;
        set => SetProperty(ref field, value, nameof(Log));
    }

    /// <summary>Each reading starts a new measurement of the frame rate.</summary>
    public string Text => (_isFps ? _fps.GetFps() : "") + (_isMemoryUsage ? GetMemoryUsage() : "") + (_isBuildNumber ? _buildNumber : "");

    /// <summary>Reads the switches again. Missing and damaged ones are written as off.</summary>
    public void Invalidate()
    {
        _isFps = ReadOrMend(nameof(IsFps));
        _isMemoryUsage = ReadOrMend(nameof(IsMemoryUsage));
        _isBuildNumber = ReadOrMend(nameof(IsBuildNumber));
        ShowDebugButton = ReadOrMend(nameof(ShowDebugButton));
    }

    /// <summary>
    /// The dialog gets this very instance, so what it switches is what the overlay reads.
    /// </summary>
    public DebugInfoDialogModel GetDebugInfoDialogModel() => new(_game, this);

    public int? GetIntFromStorage(string key) => int.TryParse(_storage.Read(key), out var value) ? value : null;

    /// <summary>
    /// Shares a folder with the switches, so a key must not be one of their names: a 1 stored under
    /// IsFps is no bool, and the next Invalidate would overwrite it with False.
    /// </summary>
    public void SetIntToStorage(string key, int value) => _storage.Write(key, $"{value}");

    public override void Dispose()
    {
        base.Dispose();
        // The log's event would otherwise keep this object reachable and go on calling it.
        ShowLog = false;
    }

    /// <summary>The managed heap, and all that the process holds.</summary>
    private static string GetMemoryUsage()
    {
        var (allocated, reserved) = (GC.GetTotalMemory(forceFullCollection: false), Environment.WorkingSet);
        // The 100.0 makes this a floating-point division. With 50 MiB allocated of 200 MiB the
        // rate is 25.0, so the text reads 50/200 in yellow. The colour goes by the unrounded rate:
        // 24.96 is printed as 25.0 but stays lime.
        var rate = allocated * 100.0 / reserved;
        var color = rate switch { >= 50 => "red", >= 25 => "yellow", >= 10 => "lime", _ => "cyan" };
        return $"  Total {allocated / Mebibyte}/{reserved / Mebibyte}(<color={color}>{rate:0.0}%</color>)";
    }

    /// <summary>Any thread may log.</summary>
    private void HandleLog(LogEntry entry) => Application.Current.SynchronizationContext.PostIfNotCurrent(() => Log = entry.Text);

    private bool? Read(string key) => bool.TryParse(_storage.Read(key), out var value) ? value : null;

    private void Write(string key, bool value) => _storage.Write(key, value.ToString());

    /// <summary>
    /// Writes when there is no readable bool, so a stored True or False is left as it is.
    /// </summary>
    private bool ReadOrMend(string key)
    {
        var value = Read(key);
        if (value is null)
        {
            Write(key, false);
        }

        return value is true;
    }
}
