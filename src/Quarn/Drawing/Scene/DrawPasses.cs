/*
 * Gathers drawing components through the world's Woken event and keeps them until ForgetDestroyed
 * removes the destroyed ones. Draw runs the passes from back to front and reports one that fails
 * to Guard, so that the others still draw. The order is restored in place whenever All is read,
 * since a pass may change its DrawOrder at any time.
 */
namespace Quarn;

/// <summary>All components of the world that draw.</summary>
internal sealed class DrawPasses
{
    private readonly List<IDrawPass> _passes = [];

    public DrawPasses(World world) => world.Woken += Add;

    /// <summary>All that cameras may show, the oldest first.</summary>
    public List<Renderer> Renderers { get; } = [];

    /// <summary>From the rearmost to the foremost.</summary>
    public IReadOnlyList<IDrawPass> All
    {
        get
        {
            // Nearly always sorted already; equal ones have to keep their order.
            for (var i = 1; i < _passes.Count; i++)
            {
                var pass = _passes[i];
                var place = i;
                // Moves only past strictly higher orders, which keeps equal ones in wake order.
                // With 0, 5, -100, the last one moves two places to the front.
                for (; place > 0 && _passes[place - 1].DrawOrder > pass.DrawOrder; place--)
                {
                    _passes[place] = _passes[place - 1];
                }

                _passes[place] = pass;
            }

            return _passes;
        }
    }

    public void Draw(DrawList list)
    {
        var passes = All;
        // Goes by index because a pass may wake another component while it draws, and adding to
        // the list would break an enumerator.
        for (var i = 0; i < passes.Count; i++)
        {
            if (passes[i] is QuarnBehaviour { CanStart: true } component)
            {
                try
                {
                    passes[i].Draw(list);
                }
                catch (Exception exception)
                {
                    Guard.Report(exception, component);
                }
            }
        }
    }

    public void ForgetDestroyed()
    {
        _passes.RemoveAll(static pass => pass is QuarnBehaviour { IsDestroyed: true });
        Renderers.RemoveAll(static renderer => renderer.IsDestroyed);
    }

    private void Add(QuarnBehaviour component)
    {
        if (component is IDrawPass pass)
        {
            _passes.Add(pass);
        }

        if (component is Renderer renderer)
        {
            Renderers.Add(renderer);
        }
    }
}
