using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Player;

/// <summary>What belongs to one play of a scene: its elements by name, and where it stands.</summary>
public sealed class DramaContext
{
    private readonly Dictionary<string, Element> _elements = [];
    private readonly Stack<int> _returns = new();
    private int _nextProcedureIndex;

    public DramaContext(Drama drama, Scene scene)
    {
        (Drama, Scene) = (drama, scene);
        scene.Element = Root = new Panel { Size = scene.Size };
    }

    public Drama Drama { get; }

    public Scene Scene { get; }

    public Panel Root { get; }

    /// <summary>Whether the scene ends with the steps that run already.</summary>
    public bool IsExitRequested { get; set; }

    /// <summary>Where the last choice leads.</summary>
    public string? SelectedProcedureName { get; set; }

    public T AddElement<T>(string name)
        where T : Element, new() => AddElement<T>(Root, name);

    public T AddElement<T>(Panel parent, string name)
        where T : Element, new()
    {
        var element = new T();
        _elements.Add(name, element);
        parent.Children.Add(element);
        return element;
    }

    /// <summary>Null when there is none of that name and kind.</summary>
    public T? GetElement<T>(string name)
        where T : Element => _elements.GetValueOrDefault(name) as T;

    /// <summary>For a step that can't do without its element.</summary>
    public T RequireElement<T>(string name)
        where T : Element => GetElement<T>(name) ?? throw new ArgumentException($"The scene has no {typeof(T).Name} called \"{name}\".", nameof(name));

    public bool RemoveElement(string name) => RemoveElement(Root, name);

    /// <summary>Removes an element of a panel, with all that it holds; false when the panel has none of that name.</summary>
    public bool RemoveElement(Panel parent, string name)
    {
        if (!_elements.TryGetValue(name, out var element) || !parent.Children.Remove(element))
        {
            return false;
        }

        _elements.Remove(name);
        if (element is Panel panel)
        {
            foreach (var (childName, _) in _elements.Where(entry => panel.Children.Contains(entry.Value)).ToList())
            {
                RemoveElement(panel, childName);
            }
        }

        return true;
    }

    public void ClearElements()
    {
        Root.Children.Clear();
        _elements.Clear();
    }

    public Procedure? NextProcedure() =>
        IsExitRequested || _nextProcedureIndex >= Drama.Procedures.Count ? null : Drama.Procedures[_nextProcedureIndex++];

    /// <summary>Goes on at another procedure until <see cref="PopProcedure"/>.</summary>
    public void PushProcedure(string? name)
    {
        for (var i = 0; i < Drama.Procedures.Count; i++)
        {
            if (Drama.Procedures[i].Name == name)
            {
                _returns.Push(_nextProcedureIndex);
                _nextProcedureIndex = i;
                return;
            }
        }

        throw new ArgumentException($"Drama Procedure \"{name}\" is not found.", nameof(name));
    }

    public void PopProcedure() => _nextProcedureIndex = _returns.Pop();
}
