/*
 * Drives several instructions as one. Each update first drops the disposed members and then runs
 * the others in the order in which they were added. It doesn't end when its members do, only when
 * it is disposed.
 */
namespace PvCommon.Updatables;

/// <summary>Passes its updates and its disposal on to its members. One that is added during a pass joins the next.</summary>
public sealed class CompositeInstruction(params ContinualInstruction[] instructions) : ContinualInstruction
{
    private readonly List<ContinualInstruction> _instructions = [.. instructions ?? throw new ArgumentNullException(nameof(instructions))];

    public void Add(ContinualInstruction instruction)
    {
        ObjectDisposedException.ThrowIf(IsDisposed, this);
        _instructions.Add(instruction);
    }

    public override void Update(in UpdateTime time)
    {
        ObjectDisposedException.ThrowIf(IsDisposed, this);
        _instructions.RemoveAll(static x => x.IsDisposed);
        // The count is fixed before the loop, so a member added meanwhile waits. A member may also
        // dispose this composite, which empties the list; without the check the next index would
        // be out of range.
        for (int i = 0, count = _instructions.Count; i < count && !IsDisposed; i++)
        {
            if (!_instructions[i].IsDisposed)
            {
                _instructions[i].Update(time);
            }
        }
    }

    public override void Dispose()
    {
        if (IsDisposed)
        {
            return;
        }

        // Marked first, so that Add throws from here on and can't change the list under the loop.
        base.Dispose();
        foreach (var member in _instructions.Where(static x => !x.IsDisposed))
        {
            member.Dispose();
        }

        _instructions.Clear();
    }
}
