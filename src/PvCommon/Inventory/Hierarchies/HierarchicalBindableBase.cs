namespace GeneratedCommon.Perf.Serialization;

/// <summary>An object whose parts have paths. Its changes can be written, and read into a copy that then tells of the same ones.</summary>
public abstract class HierarchicalBindableBase : IChangeNotifyer
{
    public abstract void Change(Indexes i);

    /// <summary>Without indices, the whole has changed.</summary>
    public void Change(params ReadOnlySpan<int> indices) => Change(new Indexes(indices));

    /// <summary>Writes what stands at these paths now.</summary>
    public void Write(IReadOnlyList<Indexes> changedIndices, ref Formatter f)
    {
        f.Write(changedIndices.Count);
        var (prev, mode) = (Indexes.Empty, IndexesDeltaMode.Intra);
        foreach (var path in changedIndices)
        {
            (prev, mode) = (path, WriteItem(path, ref f, prev, mode));
        }
    }

    /// <inheritdoc cref="Write(IReadOnlyList{Indexes}, ref Formatter)"/>
    public void Write(Indexes changedIndex, ref Formatter f) => Write([changedIndex], ref f);

    /// <summary>Applies the changes one by one, and tells of each at once. After a failure those before it stay.</summary>
    public void Read(ref Parser p)
    {
        var (path, mode) = (Indexes.Empty, IndexesDeltaMode.Intra);
        for (p.ReadCount(out var left); left > 0; left--)
        {
            mode = p.Read(out path, path, mode);
            ReadImpl(path, ref p);
            Change(path);
        }
    }

    /// <summary>Writes one change, and returns the mode for the next.</summary>
    public IndexesDeltaMode WriteItem(Indexes changedIndex, ref Formatter f, Indexes prevIndex, IndexesDeltaMode mode)
    {
        mode = f.Write(changedIndex, prevIndex, mode);
        WriteImpl(changedIndex, ref f);
        return mode;
    }

    /// <summary>Writes the part at a path, or for the empty path everything.</summary>
    protected abstract void WriteImpl(Indexes i, ref Formatter f);

    /// <summary>Reads what <see cref="WriteImpl"/> writes.</summary>
    protected abstract void ReadImpl(Indexes i, ref Parser p);
}
