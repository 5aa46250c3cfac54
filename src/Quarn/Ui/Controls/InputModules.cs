/*
 * Picks one module per frame to handle input: Process updates the enabled ones, switches through
 * Activate if needed and runs the active one.
 */
namespace Quarn;

/// <summary>The enabled input modules, and which of them is active.</summary>
internal sealed class InputModules
{
    private readonly List<PointerInputModule> _enabled = [];
    private PointerInputModule? _active;

    public void Add(PointerInputModule module) => _enabled.Add(module);

    public void Remove(PointerInputModule module)
    {
        _enabled.Remove(module);
        if (module == _active)
        {
            // The removed module still gets its DeactivateModule call; the next Process looks for
            // a successor.
            Activate(null);
        }
    }

    /// <summary>False when no module is there to do the frame's work.</summary>
    public bool Process()
    {
        try
        {
            _enabled.ForEach(static module => module.UpdateModule());
            Activate(_enabled.Find(static module => module.IsModuleSupported() && module.ShouldActivateModule())
                ?? _active
                ?? _enabled.Find(static module => module.IsModuleSupported()));
            _active?.Process();
        }
        catch (Exception exception)
        {
            // An exception ends this frame's work but leaves _active as it was, so the result can
            // still be true.
            Guard.Report(exception, this);
        }

        return _active is not null;
    }

    private void Activate(PointerInputModule? module)
    {
        if (module != _active)
        {
            var former = _active;
            // Set before the callbacks, so both run with the new module already in place.
            _active = module;
            former?.DeactivateModule();
            module?.ActivateModule();
        }
    }
}
