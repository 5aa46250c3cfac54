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
        scene.Element = Root;
    }

    public Drama Drama { get; }

    public Scene Scene { get; }

    public Panel Root { get; } = new();

    /// <summary>Whether the scene ends with the steps that run already.</summary>
    public bool IsExitRequested { get; set; }

    /// <summary>Where the last choice leads.</summary>
    public string? SelectedProcedureName { get; set; }

    public T AddElement<T>(string name, string? parentName = null)
        where T : Element, new()
    {
        var parent = parentName is null ? Root : GetElement<Panel>(parentName);
        var element = new T();
        _elements.Add(name, element);
        parent.Children.Add(element);
        return element;
    }

    public T GetElement<T>(string name)
        where T : Element =>
        _elements.GetValueOrDefault(name) as T ?? throw new ArgumentException($"The scene has no {typeof(T).Name} called \"{name}\".", nameof(name));

    /// <summary>Removes an element that stands on the stage itself, with all that it holds; false when there is none.</summary>
    public bool RemoveElement(string name)
    {
        if (!_elements.TryGetValue(name, out var element) || !Root.Children.Remove(element))
        {
            return false;
        }

        Forget(element);
        return true;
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

    private void Forget(Element element)
    {
        _elements.Remove(_elements.First(entry => entry.Value == element).Key);
        foreach (var child in (element as Panel)?.Children ?? [])
        {
            Forget(child);
        }
    }
}
