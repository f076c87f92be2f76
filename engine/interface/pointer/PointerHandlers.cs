namespace Salon.Engine;

// Components implement these to receive events. Press, click, drag and scroll go to the nearest parent that handles them.
public interface IPointerEnter { void OnPointerEnter(PointerEvent pointer); }
public interface IPointerExit { void OnPointerExit(PointerEvent pointer); }
public interface IPointerDown { void OnPointerDown(PointerEvent pointer); }
public interface IPointerUp { void OnPointerUp(PointerEvent pointer); }
public interface IPointerClick { void OnPointerClick(PointerEvent pointer); }
/// Sent on a press, before it is known whether it becomes a drag.
public interface IPotentialDrag { void OnPotentialDrag(PointerEvent pointer); }
public interface IBeginDrag { void OnBeginDrag(PointerEvent pointer); }
public interface IDrag { void OnDrag(PointerEvent pointer); }
public interface IEndDrag { void OnEndDrag(PointerEvent pointer); }
public interface IScroll { void OnScroll(PointerEvent pointer); }
public interface ISelected { void OnSelected(); }
public interface IDeselected { void OnDeselected(); }
/// Enter or Space while selected.
public interface ISubmit { void OnSubmit(); }
/// Escape while selected.
public interface ICancel { void OnCancel(); }
