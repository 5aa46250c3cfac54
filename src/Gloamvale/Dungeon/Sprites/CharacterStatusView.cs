/*
 * Holds a character's states in the order they were added, each with its icon under the parent
 * object. Add and Remove change the list and then call Activate, which stops the running timer and
 * starts a new one if at least two icons must share the place. Deactivate hides the icons but
 * keeps the states, while Clear destroys and forgets them.
 */
using System.Numerics;
using PvCommon.Timer;

namespace InGame;

/// <summary>The icons over a character's head, one for each of its states. Several take turns.</summary>
public sealed class CharacterStatusView(QuarnObject parent) : IDisposable
{
    private static readonly Vector3 IconPosition = new(0, -2, 0);
    private static readonly TimeSpan TurnLength = TimeSpan.FromSeconds(1);

    /// <summary>
    /// A state without a picture is kept with a null icon, so Contains still finds it. A type added
    /// twice has two entries, and Remove takes the first.
    /// </summary>
    private readonly List<(StatusType Type, QuarnObject? Icon)> _statuses = [];
    private IDisposable? _turns;

    public bool Contains(StatusType statusType) => _statuses.Exists(status => status.Type == statusType);

    public void Add(StatusType statusType)
    {
        _statuses.Add((statusType, CreateIcon(statusType)));
        Activate();
    }

    public void Remove(StatusType statusType)
    {
        if (_statuses.FindIndex(status => status.Type == statusType) is var index and >= 0)
        {
            _statuses[index].Icon?.Destroy();
            _statuses.RemoveAt(index);
        }

        Activate();
    }

    public void Clear()
    {
        Dispose();
        foreach (var (_, icon) in _statuses)
        {
            icon?.Destroy();
        }

        _statuses.Clear();
    }

    public void Activate()
    {
        Dispose();
        SetIconsActive(true);
        // The timer works on this copy, so each change to the list has to restart it, or it would
        // go on switching a destroyed icon. A single icon needs no timer and simply stays on.
        QuarnObject[] icons = [.. _statuses.Select(status => status.Icon).OfType<QuarnObject>()];
        if (icons.Length < 2)
        {
            return;
        }

        // The newest state shows first.
        var next = icons.Length - 1;
        _turns = IntervalUpdater.Start(ShowNext, TurnLength);

        void ShowNext()
        {
            SetIconsActive(false);
            icons[next].ActiveSelf = true;
            icons[next].GetComponentInChildren<KinemoraRoot>()?.Play(new KinemoraRequest(StartFrame: 0));
            // Three icons show in the order 2, 0, 1 and then 2 again.
            next = (next + 1) % icons.Length;
        }
    }

    public void Deactivate()
    {
        Dispose();
        SetIconsActive(false);
    }

    /// <summary>
    /// Stops the turns only; the icons stay as they are.
    /// </summary>
    public void Dispose() => _turns?.Dispose();

    private void SetIconsActive(bool isActive)
    {
        foreach (var (_, icon) in _statuses)
        {
            icon?.ActiveSelf = isActive;
        }
    }

    private QuarnObject? CreateIcon(StatusType statusType)
    {
        if (BundlePath.GetStatusIcon(statusType) is not { } path)
        {
            return null;
        }

        var icon = AssetBundleAssetLoader.Load<Template>(path).Instantiate();
        icon.Transform.SetParent(parent.Transform, worldPositionStays: false);
        icon.Transform.LocalPosition = IconPosition;
        return icon;
    }
}
